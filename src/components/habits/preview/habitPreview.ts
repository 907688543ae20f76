import { formatTarget } from '@/data/habit-targets/formatTarget';
import { getShownActual } from '@/data/habit-targets/getShownActual';
import { componentsToFlatString, getValueComponents } from '@/data/habit-targets/valueComponents';

/** The habits that a meal changes, with their names and the labels for little room. */
export const MACRO_HABITS = {
  total_fiber: { name: 'fiber', label: 'Fi' },
  total_saturated_fat: { name: 'saturated fat', label: 'SatF' },
  net_carbs: { name: 'net carbs', label: 'NetCarb' },
  total_protein: { name: 'protein', label: 'Pro' },
  total_calories: { name: 'calories', label: 'Cal' },
};

export interface HabitPreview {
  metric: keyof typeof MACRO_HABITS;
  goal: number;
  /** What the day comes to with the meal as it now stands. */
  updatedActual: number;
}

/** "45 / 120 g" */
export function formatHabitPreview({ goal, metric, updatedActual }: HabitPreview): string {
  const value = getValueComponents(getShownActual({ actual: updatedActual, goal, metric }), metric, {
    context: 'GENERIC_METRIC_VALUE',
  });
  return `${componentsToFlatString(value, true)} / ${formatTarget(metric, goal)}`;
}
