import type { Macros } from '@/lib/macros/Macros';

import type { SleepStageInterval } from './getSleepStageIntervals';

export interface SleepStageSummary {
  type: SleepStageInterval['type'];
  label: string;
  minutes: number;
  percent: number;
}

export interface SleepReportContributor {
  key: string;
  label: string;
  value: string;
  helper: string;
  points: number;
  maxPoints: number;
  status: 'low' | 'normal';
}

/** A meal of the last hours before the night. */
export interface LateFoodLog {
  id: string;
  title: string;
  timestamp: number;
  /** Null when nobody knows what it consisted of. */
  macros: Macros | null;
}

export interface SleepReportLateFood {
  /** "unknown" while the meals are not known. */
  status: 'unknown' | 'late' | 'clear';
  /** From the latest meal until sleep. */
  minutesBeforeSleep: number | null;
  /** Three hours before sleep. */
  windowStart: number;
  latestLog: LateFoodLog | null;
  logs: readonly LateFoodLog[];
  netCarbs: number | null;
  totalMacros: Macros | null;
}

/** All that is told of one night. Times in epoch milliseconds, glucose in mg/dL. */
export interface SleepReport {
  /** From 0 to 100; null when too little is known of the night. */
  score: { value: number | null; label: string; helper: string };
  period: {
    wentToBedAt: number;
    fellAsleepAt: number | null;
    wokeUpAt: number | null;
    outOfBedAt: number | null;
    timeInBedMinutes: number | null;
    timeAsleepMinutes: number | null;
    efficiencyPercent: number | null;
    latencyMinutes: number | null;
  };
  detailedStages: {
    hasDetailedStages: boolean;
    intervals: readonly SleepStageInterval[];
    summary: readonly SleepStageSummary[];
  };
  /** How the night divides when its stages are not known. */
  stageFallback: {
    asleepMinutes: number | null;
    awakeInBedMinutes: number | null;
    inBedMinutes: number | null;
  };
  contributors: readonly SleepReportContributor[];
  glucose: { average: number | null; waking: number | null };
  lateFood: SleepReportLateFood;
}
