import { addMinutes } from 'date-fns/addMinutes';

import { HealthLogType } from '@/data/gql/enums';
import { getHeartRateStats, type HeartRateStats } from '@/data/health/readers/HeartRateReader';
import type { StepsStats } from '@/data/health/readers/StepsReader';
import { getWorkoutMetricStats } from '@/data/health/readers/WorkoutReader';
import { logger } from '@/lib/instrumentation/logger';

interface Stats {
  heartRate?: HeartRateStats;
  steps?: StepsStats;
}

const MINUTES_WITHOUT_END = 30;

async function readStats(type: string, start: Date, end: Date | null): Promise<Stats> {
  switch (type) {
    case HealthLogType.Sleep:
    case HealthLogType.MindfulTime:
      return end ? { heartRate: await getHeartRateStats(start, end) } : {};
    case HealthLogType.Exercise:
    case HealthLogType.Lifestyle:
      return getWorkoutMetricStats(+start, +(end ?? addMinutes(start, MINUTES_WITHOUT_END)));
    default:
      return {};
  }
}

/**
 * What the phone measured during a log, or nothing. A log is never held back for it. The store tells of no
 * readings with empty records and with no steps, as for a walk that has only begun.
 */
export async function getMetricStatsForLog(
  logId: string,
  type: string,
  start: Date,
  end: Date | null,
): Promise<Stats | undefined> {
  try {
    const { heartRate, steps } = await readStats(type, start, end);
    const stats = {
      ...(heartRate?.discreteAverage && { heartRate }),
      ...(steps?.cumulativeSum && { steps }),
    };
    return Object.keys(stats).length ? stats : undefined;
  } catch (error) {
    logger.warn(`[createRemoteLog] Error getting health stats for ${type}`, {
      logId,
      error: String(error),
    });
    return undefined;
  }
}
