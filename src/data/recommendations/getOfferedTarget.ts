import { type HabitTarget, isLimitTarget } from '@/data/habit-targets/habitMetrics';

/**
 * The target that a recommended new habit gets: the recommended one, or the member's own where that asks at least as much
 * of her, so that accepting never loosens a goal. Of calories neither more nor fewer are better.
 */
export function getOfferedTarget(
  habits: readonly HabitTarget[] | undefined,
  metricType: string,
  recommended: number,
): number {
  const own = habits?.find((habit) => habit.metricType === metricType)?.targetValue;
  if (own === undefined || metricType === 'total_calories') return recommended;
  return isLimitTarget(metricType) ? Math.min(own, recommended) : Math.max(own, recommended);
}
