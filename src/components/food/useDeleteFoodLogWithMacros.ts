import { getSentPubId } from '@/data/logs/getSentPubId';
import { deleteFoodLogWithMacrosMutation } from '@/data/logs/graphql/DeleteFoodLogWithMacros';
import { markLogAsDeleted } from '@/data/logs/LogsWriter';

import { type MealMutationOptions, useMealMutation } from './useMealMutation';

interface MealToDelete {
  logId: string;
  logTimestamp: number;
}

/** A meal that the backend does not know yet is deleted on the phone alone. */
async function deleteMeal({ logId }: MealToDelete): Promise<void> {
  const sentId = await getSentPubId(logId);
  await (sentId ? deleteFoodLogWithMacrosMutation(sentId) : markLogAsDeleted(logId));
}

export const useDeleteFoodLogWithMacros = (options?: MealMutationOptions) =>
  useMealMutation(
    {
      hook: 'useDeleteFoodLogWithMacros',
      doing: 'deleting',
      mutationFn: deleteMeal,
      timesOf: ({ logTimestamp }) => [logTimestamp],
      toastFor: () => 'Meal deleted successfully',
      errorToast: 'Error deleting meal. Please try again later.',
    },
    options,
  );
