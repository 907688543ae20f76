/*
 * Works out the priority for a habit that is followed without a ring, from the habits the member
 * has already. Priorities 1 to 3 belong to the loops, so the result is above 3, or null when the
 * habit doesn't qualify.
 */
import { SupportedTargetMetricType } from '@/data/gql/enums';
import type { HabitTarget } from '@/data/habit-targets/habitMetrics';

/** The habits that can be followed without a ring. */
const ADDITIONAL: readonly SupportedTargetMetricType[] = [
  SupportedTargetMetricType.TotalCalories,
  SupportedTargetMetricType.TotalFiber,
  SupportedTargetMetricType.TotalProtein,
  SupportedTargetMetricType.TotalSaturatedFat,
  SupportedTargetMetricType.NetCarbs,
  SupportedTargetMetricType.WaterIntake,
  SupportedTargetMetricType.StepCount,
  SupportedTargetMetricType.MindfulMinutes,
  SupportedTargetMetricType.ExerciseDuration,
  SupportedTargetMetricType.StrenuousWorkouts,
];
const HABIT_LOOPS = 3;

/**
 * A priority of null or 0 counts as a ring as well, so such a habit takes up one of the three
 * loops.
 */
const hasRing = ({ priority }: HabitTarget) => !priority || (priority >= 1 && priority <= HABIT_LOOPS);

/** The place of a habit that comes beside the three loops, or null where it cannot. */
export function priorityForAdditionalHabitTarget(
  targets: readonly HabitTarget[],
  metric: SupportedTargetMetricType,
): number | null {
  const loops = targets.filter(hasRing);
  const isLoop = loops.some(({ metricType }) => metricType === metric);
  if (!ADDITIONAL.includes(metric) || loops.length < HABIT_LOOPS || isLoop) return null;
  const own = targets.find(({ metricType }) => metricType === metric)?.priority ?? 0;
  if (own > HABIT_LOOPS) return own;
  // Goes behind the highest priority in use, without filling gaps: 1, 2, 3 and 6 give 7, while 1,
  // 2 and null give 4.
  return Math.max(HABIT_LOOPS, ...targets.map(({ priority }) => priority ?? 0)) + 1;
}
