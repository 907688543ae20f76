import { type HabitTarget, hasRing, MOST_HABIT_LOOPS } from '@/data/habit-targets/habitMetrics';

/** What can be followed beside the three habit loops. */
const ADDITIONAL_HABIT_TARGETS = [
  'total_calories',
  'total_fiber',
  'total_protein',
  'total_saturated_fat',
  'net_carbs',
  'water_intake',
  'step_count',
  'mindful_minutes',
  'exercise_duration',
  'strenuous_workouts',
];

type Habits = readonly HabitTarget[];

const isPrimary = ({ priority }: HabitTarget) => hasRing(priority);

/** Whether the habit has a ring already, so that accepting it changes only its target. */
export const isHabitLoop = (habits: Habits | undefined, metricType?: string | null): boolean =>
  !!habits?.some((habit) => habit.metricType === metricType && isPrimary(habit));

/** Whether the habit would be followed beside the loops, as they are all taken and none is to be replaced. */
export function isAdditionalHabitRecommendation(
  habits: Habits | undefined,
  metricType?: string | null,
  metricTypeToReplace?: string | null,
): boolean {
  if (!habits || !metricType || !ADDITIONAL_HABIT_TARGETS.includes(metricType) || metricTypeToReplace)
    return false;
  if (habits.filter(isPrimary).length < MOST_HABIT_LOOPS) return false;
  return !isHabitLoop(habits, metricType);
}

/** Nothing when the habit is no additional one. */
export function priorityForAdditionalHabitTarget(
  habits: Habits | undefined,
  metricType?: string | null,
): number | null {
  if (!habits || !isAdditionalHabitRecommendation(habits, metricType)) return null;
  const own = habits.find((habit) => habit.metricType === metricType)?.priority;
  if (own && own > MOST_HABIT_LOOPS) return own;
  return Math.max(MOST_HABIT_LOOPS, ...habits.map(({ priority }) => priority ?? 0)) + 1;
}
