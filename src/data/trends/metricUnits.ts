import { SupportedTargetMetricType } from '@/data/gql/enums';
import { MINUTE_MS } from '@/lib/dateHelper/units';

/** Trends count these in minutes, habit targets in milliseconds. */
const isDuration = (metric: string) =>
  metric === SupportedTargetMetricType.SleepDuration || metric === SupportedTargetMetricType.ExerciseDuration;

/** Turns the value of a trend into the unit of the habit's target. */
export const convertValueToTargetUnit = (metric: string, value: number): number =>
  isDuration(metric) ? value * MINUTE_MS : value;

/** Turns the target of a habit into the unit of its trend. */
export const formatTrendValue = (metric: string, value: number): number =>
  isDuration(metric) ? Math.trunc(value / MINUTE_MS) : value;
