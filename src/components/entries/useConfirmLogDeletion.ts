import { useNavigation } from '@react-navigation/native';

import { useDeleteFoodLogWithMacros } from '@/components/food/useDeleteFoodLogWithMacros';
import type { UiEntry } from '@/data/entries/UiEntry';
import { HealthLogType } from '@/data/gql/enums';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { alert } from '@/platform/alert';

import { useDeleteLog } from './useDeleteLog';

interface LogToDelete {
  entry: UiEntry;
  foodLogWithFoodItems?: FoodLogWithFoodItems | null;
  /** Its own page closes with it. */
  isOnEntryDetailsScreen?: boolean;
}

/** Asks, then deletes the log. */
export function useConfirmLogDeletion({ entry, foodLogWithFoodItems, isOnEntryDetailsScreen }: LogToDelete) {
  const navigation = useNavigation();
  const { mutateAsync: deleteMeal } = useDeleteFoodLogWithMacros();
  const { mutateAsync: deleteLog } = useDeleteLog(entry);

  const deleteIt = async () => {
    posthogCapture('Entry Detail - Delete Initiated');
    try {
      if (entry.type === HealthLogType.FoodWithMacros && foodLogWithFoodItems)
        await deleteMeal({ logId: entry.id, logTimestamp: foodLogWithFoodItems.timestamp });
      else await deleteLog({ id: entry.id });
    } catch {
      return; // The member and the log have been told.
    }
    posthogCapture('Entry Detail - Delete Succeeded', { type: entry.type });
    if (isOnEntryDetailsScreen) navigation.goBack();
  };
  return () => {
    posthogCapture('Entry Detail Context Menu - Delete Pressed');
    alert('Delete this log', 'Are you sure you want to delete this log? This action cannot be undone.', [
      { text: 'Yes', onPress: () => void deleteIt() },
      { text: 'Cancel', style: 'cancel' },
    ]);
  };
}
