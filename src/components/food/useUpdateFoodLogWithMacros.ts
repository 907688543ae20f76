import type { UpdateFoodLogInput } from '@/data/gql/graphql';
import { getSentPubId } from '@/data/logs/getSentPubId';
import { updateFoodLogWithMacrosMutation } from '@/data/logs/graphql/UpdateFoodLogWithMacros';

import { mealToast, type MealMutationOptions, useMealMutation } from './useMealMutation';

interface MealUpdate {
  updatedLogInput: UpdateFoodLogInput;
  /** The meal's time before the change, for the day that it may have left. */
  previousLogTimestamp?: number;
}

async function updateMeal({ updatedLogInput }: MealUpdate): Promise<void> {
  const logId = await getSentPubId(updatedLogInput.logId);
  if (!logId) throw new Error(`The backend does not know the log ${updatedLogInput.logId}`);
  await updateFoodLogWithMacrosMutation({ ...updatedLogInput, logId });
}

/** Saves a changed meal with all its items on the backend. */
export const useUpdateFoodLogWithMacros = (options?: MealMutationOptions) =>
  useMealMutation(
    {
      hook: 'useUpdateFoodLogWithMacros',
      doing: 'updating',
      mutationFn: updateMeal,
      timesOf: ({ previousLogTimestamp, updatedLogInput: { log_timestamp } }) =>
        previousLogTimestamp ? [log_timestamp, previousLogTimestamp] : [log_timestamp],
      toastFor: ({ updatedLogInput }) => mealToast(updatedLogInput, 'updated'),
      errorToast: 'Error updating meal. Please try again later.',
    },
    options,
  );
