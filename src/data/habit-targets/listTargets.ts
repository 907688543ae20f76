/*
 * Turns a map of targets into a list in the order of its keys, leaving out metrics whose value is
 * not a number, such as undefined.
 */
import type { SupportedTargetMetricType } from '@/data/gql/enums';

import type { TargetPerMetric } from './TargetPerMetric';

export interface HabitTargetValue {
  metricType: SupportedTargetMetricType;
  targetValue: number;
}

/** The habits in the order in which they were added. */
export const listTargets = (targets: TargetPerMetric): HabitTargetValue[] =>
  Object.entries(targets)
    .filter((entry): entry is [SupportedTargetMetricType, number] => typeof entry[1] === 'number')
    .map(([metricType, targetValue]) => ({ metricType, targetValue }));
