/*
 * Puts a two-button question before a past meal is copied into the given list, and starts the copy
 * only when Yes is pressed. The caller decides whether a merge has to be confirmed, and the list
 * decides the wording otherwise.
 */
import { Keyboard } from 'react-native';

import type { ItemList } from '@/data/logging-with-macros/LoggingWithMacrosState';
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
export function confirmCopyOfPastLog(
  list: ItemList,
  log: FoodLogWithFoodItems,
  shouldConfirmMerge: boolean,
): void {
  const { copyPastLog } = useLoggingWithMacrosState.getState();
  const withoutMeal = list === 'recipeFormIngredients' ? ADD_INGREDIENTS : COPY;
  // The merge question comes before the choice by list: with shouldConfirmMerge true, even
  // 'recipeFormIngredients' gets MERGE and not ADD_INGREDIENTS.
  const [title, message] = shouldConfirmMerge ? MERGE : withoutMeal;
  const copy = () => {
    Keyboard.dismiss();
    void copyPastLog(list, log);
  };
  alert(title, message, [
    { text: 'Cancel', style: 'cancel' },
    { text: 'Yes', onPress: copy },
  ]);
}
