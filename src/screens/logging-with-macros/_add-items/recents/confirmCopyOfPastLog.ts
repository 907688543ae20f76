import { Keyboard } from 'react-native';

import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { alert } from '@/platform/alert';

const MERGE = [
  'Merge with meal in progress?',
  'Do you want to merge the contents of this meal with the current meal?',
] as const;
const COPY = ['Copy Meal', 'Do you want to copy this past meal?'] as const;
const ADD_INGREDIENTS = [
  'Add All Meal Items',
  'Do you want to add all the items from this past meal as ingredients?',
] as const;

/** Asks first: a copy changes the whole meal in progress. */
export function confirmCopyOfPastLog(log: FoodLogWithFoodItems, shouldConfirmMerge: boolean): void {
  const { copyPastLog, recipeFormIsVisible } = useLoggingWithMacrosState.getState();
  const withoutMeal = recipeFormIsVisible ? ADD_INGREDIENTS : COPY;
  const [title, message] = shouldConfirmMerge ? MERGE : withoutMeal;
  const copy = () => {
    Keyboard.dismiss();
    void copyPastLog(log);
  };
  alert(title, message, [
    { text: 'Cancel', style: 'cancel' },
    { text: 'Yes', onPress: copy },
  ]);
}
