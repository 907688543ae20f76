/*
 * Deletes a meal by its id through the shared meal mutation, which also shows the toast.
 */
import { deleteMeal } from '@/data/logs/changeMeal';

import { type MealMutationOptions, useMealMutation } from './useMealMutation';

interface MealToDelete {
  logId: string;
  /**
   * Not passed to `deleteMeal`; it tells which day to sync afterwards.
   */
  logTimestamp: number;
}

export const useDeleteFoodLogWithMacros = (options?: MealMutationOptions) =>
  useMealMutation(
    {
      hook: 'useDeleteFoodLogWithMacros',
      doing: 'deleting',
      mutationFn: ({ logId }: MealToDelete) => deleteMeal(logId),
      timesOf: ({ logTimestamp }) => [logTimestamp],
      toastFor: () => 'Meal deleted successfully',
      errorToast: 'Error deleting meal. Please try again later.',
    },
    options,
  );
