import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { PERIOD_MAPPING } from './habitMetrics';
import { componentsToFlatString, getValueComponents } from './valueComponents';

/** "150 g / day" */
export function describeTarget(metric: SupportedTargetMetricType, target: number): string {
  const goal = getValueComponents(target, metric, { context: 'GENERIC_GOAL_VALUE' });
  return `${componentsToFlatString(goal)} / ${PERIOD_MAPPING[metric]}`;
}
