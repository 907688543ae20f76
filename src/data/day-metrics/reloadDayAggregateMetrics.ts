import { DayMetricsManager } from './DayMetricsManager';

/** For whoever has just changed something that counts for the day. Nobody waits for it. */
export const reloadDayAggregateMetrics = (date: string): void => DayMetricsManager.forgetMetricsData(date);
