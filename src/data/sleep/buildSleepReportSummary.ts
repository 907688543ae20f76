import { formattedDurationForMinutes } from '@/lib/dateHelper/durations';
import { MINUTE_MS } from '@/lib/dateHelper/units';

import type { SleepStageInterval } from './getSleepStageIntervals';

interface Night {
  /** Bedtime. */
  timestamp: number;
  /** When the member got up. */
  endTimestamp?: number | null;
  sleepMetadata?: { asleepDuration?: number | null } | null;
  /** Where the sleep tracker gave them, they tell best how long the member slept. */
  sleepStageIntervals?: readonly SleepStageInterval[];
}

export interface SleepReport {
  /** From 0 to 100; null when too little is known of the night. */
  score: { value: number | null; label: string };
  period: {
    timeInBedMinutes: number | null;
    timeAsleepMinutes: number | null;
    efficiencyPercent: number | null;
  };
}

const ASLEEP: readonly SleepStageInterval['type'][] = ['asleep', 'rem', 'core', 'deep'];

/** How far along the way between the two ends, from 0 to 1. */
const share = (value: number, none: number, all: number) =>
  Math.min(Math.max((value - none) / (all - none), 0), 1);

function getTimeAsleep({ sleepMetadata, sleepStageIntervals }: Night): number | null {
  const asleep = sleepStageIntervals?.filter(({ type }) => ASLEEP.includes(type));
  if (!asleep?.length) return sleepMetadata?.asleepDuration ?? null;
  return asleep.reduce((minutes, { start, end }) => minutes + (end - start) / MINUTE_MS, 0);
}

function getLabel(score: number): string {
  if (score >= 85) return 'Excellent';
  if (score >= 70) return 'Good';
  return score >= 50 ? 'Fair' : 'Low';
}

/**
 * Seven hours asleep give 70 points and four hours none. The other 30 are for time in bed that was slept: all
 * for 85 %, none for 65 %.
 */
export function buildSleepReportSummary(night: Night): SleepReport {
  const timeInBedMinutes = night.endTimestamp ? (night.endTimestamp - night.timestamp) / MINUTE_MS : null;
  const timeAsleepMinutes = getTimeAsleep(night);
  const period = { timeInBedMinutes, timeAsleepMinutes, efficiencyPercent: null };
  if (!timeInBedMinutes || !timeAsleepMinutes) return { score: { value: null, label: 'No score' }, period };
  const efficiencyPercent = Math.min((100 * timeAsleepMinutes) / timeInBedMinutes, 100);
  const value = Math.round(
    70 * share(timeAsleepMinutes, 4 * 60, 7 * 60) + 30 * share(efficiencyPercent, 65, 85),
  );
  return { score: { value, label: getLabel(value) }, period: { ...period, efficiencyPercent } };
}

export const sleepReportFormatters = {
  formatMinutes: (minutes: number | null): string =>
    minutes === null ? '--' : formattedDurationForMinutes(minutes, { formatZeroDuration: true }),
};
