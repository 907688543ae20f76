import type { ValuesByMetric } from '@/data/day-metrics/useValuesForMetrics';
import type { HabitTarget } from '@/data/habit-targets/habitMetrics';

export const GLP1_GUIDE_HABIT_METRICS = [
  'total_protein',
  'total_fiber',
  'step_count',
  'exercise_duration',
] as const;

/** How far the day has come in a habit that matters on a GLP-1 medication, in the unit of its metric. */
export interface GLP1GuideHabit {
  metric: (typeof GLP1_GUIDE_HABIT_METRICS)[number];
  goal: number;
  actual: number;
}

export const glp1GuideHabitsFromTargets = (
  targets: readonly Pick<HabitTarget, 'metricType' | 'targetValue'>[] = [],
  values: ValuesByMetric,
): GLP1GuideHabit[] =>
  GLP1_GUIDE_HABIT_METRICS.flatMap((metric) => {
    const target = targets.findLast(
      ({ metricType, targetValue }) => metricType === metric && targetValue > 0,
    );
    return target ? { metric, goal: target.targetValue, actual: values[metric] || 0 } : [];
  });
