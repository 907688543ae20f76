import type { UpdateFoodLogInput } from '@/data/gql/graphql';
import { updateMeal } from '@/data/logs/changeMeal';

import { mealToast, type MealMutationOptions, useMealMutation } from './useMealMutation';

interface MealUpdate {
  updatedLogInput: UpdateFoodLogInput;
  /** The meal's time before the change, for the day that it may have left. */
  previousLogTimestamp?: number;
}

/** Saves a changed meal with all its items on the backend. */
export const useUpdateFoodLogWithMacros = (options?: MealMutationOptions) =>
  useMealMutation(
    {
      hook: 'useUpdateFoodLogWithMacros',
      doing: 'updating',
      mutationFn: ({ updatedLogInput }: MealUpdate) => updateMeal(updatedLogInput),
      timesOf: ({ previousLogTimestamp, updatedLogInput: { log_timestamp } }) =>
        previousLogTimestamp ? [log_timestamp, previousLogTimestamp] : [log_timestamp],
      toastFor: ({ updatedLogInput }) => mealToast(updatedLogInput, 'updated'),
      errorToast: 'Error updating meal. Please try again later.',
    },
    options,
  );
