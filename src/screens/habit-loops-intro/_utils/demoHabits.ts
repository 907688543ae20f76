import type { HabitLoop, HabitLoopsContext } from '@/data/habit-targets/habitLoopsContext';

/** Of its goal, what is done already when the explanation of a habit to reach begins. */
const STARTING_SHARE = 0.85;
/** Of the goal, where the first tap leads. */
const FIRST_TAP_SHARE = 1.15;

const DEMO_PROGRESS_HABIT: HabitLoop = {
  metric: 'total_protein',
  name: 'Total Protein',
  goal: 100,
  unit: 'g',
  goalDescription: 'Aim for 100g per day',
};

const DEMO_LIMIT_HABIT: HabitLoop = {
  metric: 'total_saturated_fat',
  name: 'Saturated Fat',
  goal: 15,
  unit: 'g',
  goalDescription: 'Keep under 15g per day',
};

/** One habit to reach and one limit to keep: the member's own, where there are any. */
export const getDemoHabits = ({ progressHabits, limitHabits }: HabitLoopsContext = {}) => ({
  progress: progressHabits?.[0] ?? DEMO_PROGRESS_HABIT,
  limit: limitHabits?.[0] ?? DEMO_LIMIT_HABIT,
});

/** Below the goal, however small that is: there must be something left to log. */
export const getStartingAmount = ({ goal }: HabitLoop): number =>
  Math.max(0, Math.min(Math.round(goal * STARTING_SHARE), Math.ceil(goal) - 1));

/** What one tap logs. The first one closes the loop. */
export const getLogButtonIncrement = (habit: HabitLoop): number =>
  Math.max(1, Math.round(habit.goal * FIRST_TAP_SHARE) - getStartingAmount(habit));

/** What of the limit is used up when a step begins: nothing, a part of it, and then too much. */
export function getLimitStepAmount({ goal }: HabitLoop, step: number): number {
  if (step === 2) return Math.min(goal, Math.round(goal * 0.8));
  return step === 3 ? Math.max(Math.floor(goal) + 1, Math.round(goal * 1.33)) : 0;
}
