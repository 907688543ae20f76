import type { SupportedTargetMetricType } from '@/data/gql/enums';

import { type HabitTarget, hasRing, WITHOUT_RING } from './habitMetrics';
import type { HabitChange } from './habitTargetMutations';

/** The chosen habits first, with a ring each, then what loses its own. */
export function planHabitLoops(
  before: readonly HabitTarget[],
  chosen: readonly [SupportedTargetMetricType, number][],
  removed: readonly SupportedTargetMetricType[],
): HabitChange[] {
  const others = before.filter(
    ({ metricType, priority }) => hasRing(priority) && !chosen.some(([metric]) => metric === metricType),
  );
  return [
    ...chosen.map(([metric, target], index) => ({ metric, target, priority: index + 1 })),
    ...others.map(({ metricType: metric, targetValue: target }) =>
      // One that the member did not see here, as it came from another phone, is followed on.
      removed.includes(metric) ? { metric } : { metric, target, priority: WITHOUT_RING },
    ),
  ];
}
