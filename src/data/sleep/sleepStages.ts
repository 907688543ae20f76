import { MINUTE_MS } from '@/lib/dateHelper/units';

import type { SleepStageInterval } from './getSleepStageIntervals';
import type { SleepReport, SleepStageSummary } from './SleepReport';

type Stage = SleepStageInterval['type'];

/** From the lightest to the deepest. */
const LABELS: Record<Stage, string> = {
  awake: 'Awake',
  rem: 'REM',
  core: 'Core',
  deep: 'Deep',
  asleep: 'Asleep',
  inBed: 'In bed',
  unknown: 'Unknown',
};
const STAGES = Object.keys(LABELS) as Stage[];

export const isAsleep = (type: Stage): boolean => ['asleep', 'rem', 'core', 'deep'].includes(type);

export const minutesOf = (intervals: readonly SleepStageInterval[]): number =>
  intervals.reduce((minutes, { end, start }) => minutes + (end - start) / MINUTE_MS, 0);

/** What a tracker recorded of the night, in the order of time, and how long each stage lasted in all. */
export function getDetailedStages(
  intervals: readonly SleepStageInterval[] = [],
): SleepReport['detailedStages'] {
  const all = minutesOf(intervals);
  const summary = STAGES.flatMap((type): SleepStageSummary[] => {
    const minutes = minutesOf(intervals.filter((interval) => interval.type === type));
    return minutes ? [{ type, label: LABELS[type], minutes, percent: (100 * minutes) / all }] : [];
  });
  return {
    hasDetailedStages: summary.length > 0,
    intervals: intervals.toSorted((one, other) => one.start - other.start),
    summary,
  };
}
