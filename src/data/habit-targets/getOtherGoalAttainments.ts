import type { HabitAttainment } from './habitHistory';
import { type HabitTarget, isAvailableTarget, isWeeklyTarget } from './habitMetrics';
import type { TargetPerMetric } from './TargetPerMetric';

/** The day's habits without a ring. A weekly one is left out while its week is not known. */
export const getOtherGoalAttainments = (
  targets: readonly HabitTarget[] | undefined,
  rings: readonly HabitAttainment[] | null | undefined,
  valuesOfDay: TargetPerMetric,
  valuesOfWeek: TargetPerMetric | undefined,
): HabitAttainment[] =>
  (targets ?? []).flatMap(({ metricType: metric, targetValue: goal }) => {
    if (!isAvailableTarget(metric) || rings?.some((ring) => ring.metric === metric)) return [];
    const actual = isWeeklyTarget(metric) ? valuesOfWeek?.[metric] : (valuesOfDay[metric] ?? 0);
    return actual === undefined ? [] : [{ metric, goal, actual }];
  });
