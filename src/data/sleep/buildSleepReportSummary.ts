/*
 * Turns what is known of one night into a report, without storing or fetching. The period comes
 * first, the contributors are computed from its time asleep and efficiency, and the score is the
 * sum of their points. What is missing passes through as null, so a night without a score still
 * gets its period, glucose and late food.
 */
import type { SleepMetadata } from '@/data/logs/HealthLogPayload';
import { MINUTE_MS } from '@/lib/dateHelper/units';

import { getLateFood } from './getLateFood';
import type { SleepStageInterval } from './getSleepStageIntervals';
import type { LateFoodLog, SleepReport, SleepReportContributor } from './SleepReport';
import { sleepReportFormatters } from './sleepReportFormatters';
import { getDetailedStages, isAsleep, minutesOf } from './sleepStages';

interface Night {
  /** Bedtime. */
  timestamp: number;
  /** When the member got up. */
  endTimestamp?: number | null;
  sleepMetadata?: SleepMetadata | null;
  sleepGlucoseStats?: { glucoseAvg?: number | null; glucoseWaking?: number | null } | null;
  /** Where the sleep tracker gave them, they tell best how long the member slept. */
  sleepStageIntervals?: readonly SleepStageInterval[];
  /** Absent until they are known. */
  lateFoodLogs?: readonly LateFoodLog[];
}

const { formatMinutes, formatPercent } = sleepReportFormatters;
/**
 * Must stay ordered from the highest grade down, because the first one whose `from` the value
 * reaches is taken. The last starts at 0, and points are never negative, so a score always finds a
 * grade.
 */
const GRADES = [
  { from: 85, label: 'Excellent', helper: 'A restful night.' },
  { from: 70, label: 'Good', helper: 'Most of the sleep that you need, with a little room to grow.' },
  { from: 50, label: 'Fair', helper: 'More time asleep would have helped you recover.' },
  { from: 0, label: 'Low', helper: 'A short or restless night. An easy day after it helps.' },
];
const NO_SCORE = { value: null, label: 'No score', helper: 'Too little is known of this night.' };

/** How far along the way between the two ends, from 0 to 1. */
const share = (value: number, none: number, all: number) =>
  Math.min(Math.max((value - none) / (all - none), 0), 1);

function getTimeAsleep({ sleepMetadata, sleepStageIntervals }: Night): number | null {
  // Intervals of which none counts as asleep leave an empty list, and then the duration in the
  // metadata is used.
  const asleep = sleepStageIntervals?.filter(({ type }) => isAsleep(type));
  return asleep?.length ? minutesOf(asleep) : (sleepMetadata?.asleepDuration ?? null);
}

function getPeriod(night: Night): SleepReport['period'] {
  const { endTimestamp = null, sleepMetadata, timestamp } = night;
  const { fellAsleepAt = null, wokeUpAt = null } = sleepMetadata ?? {};
  const timeInBedMinutes = endTimestamp ? (endTimestamp - timestamp) / MINUTE_MS : null;
  const timeAsleepMinutes = getTimeAsleep(night);
  // Null or zero on either side makes this falsy, which also keeps the efficiency from dividing by
  // zero.
  const isKnown = timeInBedMinutes && timeAsleepMinutes;
  // For example, 420 minutes asleep of 480 in bed give 87.5 %. The cap at 100 covers sleep that
  // adds up to more than the time in bed, and latency stops at 0 when sleep is noted before
  // bedtime.
  return {
    wentToBedAt: timestamp,
    fellAsleepAt,
    wokeUpAt,
    outOfBedAt: endTimestamp,
    timeInBedMinutes,
    timeAsleepMinutes,
    efficiencyPercent: isKnown ? Math.min((100 * timeAsleepMinutes) / timeInBedMinutes, 100) : null,
    latencyMinutes: fellAsleepAt && Math.max((fellAsleepAt - timestamp) / MINUTE_MS, 0),
  };
}

/**
 * Exactly half of the points is still normal: 35 of 70 is, 34 is low.
 */
const contributor = (part: Omit<SleepReportContributor, 'status'>): SleepReportContributor => ({
  ...part,
  status: part.points < part.maxPoints / 2 ? 'low' : 'normal',
});

/**
 * Seven hours asleep give 70 points and four hours none. The other 30 are for time in bed that was slept: all
 * for 85 %, none for 65 %.
 */
function getContributors(timeAsleep: number, efficiency: number): SleepReportContributor[] {
  // Six hours asleep of eight in bed: (360 - 240) / 180 of 70 is 46.7 points, and 75 % efficiency
  // earns half of 30, so the score is 62, "Fair".
  return [
    contributor({
      key: 'duration',
      label: 'Time asleep',
      value: formatMinutes(timeAsleep),
      helper: 'Seven hours or more earn all points.',
      points: 70 * share(timeAsleep, 4 * 60, 7 * 60),
      maxPoints: 70,
    }),
    contributor({
      key: 'efficiency',
      label: 'Efficiency',
      value: formatPercent(efficiency),
      helper: 'How much of your time in bed you slept.',
      points: 30 * share(efficiency, 65, 85),
      maxPoints: 30,
    }),
  ];
}

function getScore(contributors: readonly SleepReportContributor[]): SleepReport['score'] {
  // Rounded before it is graded, so 84.6 becomes 85 and counts as "Excellent".
  const value = Math.round(contributors.reduce((sum, { points }) => sum + points, 0));
  const grade = GRADES.find(({ from }) => value >= from);
  // Without contributors the sum is 0, which would pass for the grade "Low"; the check on the
  // length gives no score instead.
  return contributors.length && grade ? { value, label: grade.label, helper: grade.helper } : NO_SCORE;
}

/** The report of a night, as far as it is known. */
export function buildSleepReportSummary(night: Night): SleepReport {
  const { lateFoodLogs, sleepGlucoseStats, sleepStageIntervals, timestamp } = night;
  const period = getPeriod(night);
  const { efficiencyPercent, fellAsleepAt, timeAsleepMinutes, timeInBedMinutes } = period;
  const contributors =
    timeAsleepMinutes && efficiencyPercent ? getContributors(timeAsleepMinutes, efficiencyPercent) : [];
  // The fallback tests for null and not for zero: a night with 0 of 480 minutes asleep has no
  // score but does show 480 minutes awake in bed. Late food is counted back from falling asleep,
  // or from bedtime when that is not known.
  return {
    score: getScore(contributors),
    period,
    detailedStages: getDetailedStages(sleepStageIntervals),
    stageFallback: {
      asleepMinutes: timeAsleepMinutes,
      awakeInBedMinutes:
        timeInBedMinutes !== null && timeAsleepMinutes !== null
          ? Math.max(timeInBedMinutes - timeAsleepMinutes, 0)
          : null,
      inBedMinutes: timeInBedMinutes,
    },
    contributors,
    glucose: {
      average: sleepGlucoseStats?.glucoseAvg ?? null,
      waking: sleepGlucoseStats?.glucoseWaking ?? null,
    },
    lateFood: getLateFood(fellAsleepAt ?? timestamp, lateFoodLogs),
  };
}
