/*
 * Puts a question before the deletion of a log and picks the mutation that carries it out. The
 * returned function captures the press and asks; `deleteIt` runs once the question is answered
 * with yes, and captures an event at its start and another after a success.
 */
import { useNavigation } from '@react-navigation/native';

import { useDeleteFoodLogWithMacros } from '@/components/food/useDeleteFoodLogWithMacros';
import type { UiEntry } from '@/data/entries/UiEntry';
import { HealthLogType } from '@/data/gql/enums';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { askBeforeDeletion } from './askBeforeDeletion';
import { useDeleteLog } from './useDeleteLog';

interface LogToDelete {
  entry: UiEntry;
  foodLogWithFoodItems?: FoodLogWithFoodItems | null;
  /** Its own page closes with it. */
  isOnEntryDetailsScreen?: boolean;
  /** Where it was asked for, in the analytics. */
  place?: keyof typeof PRESSED;
}

/**
 * The keys are also the start of the two later event names, so renaming a key renames those
 * events: 'Zone Entries List' gives 'Zone Entries List - Delete Initiated'.
 */
const PRESSED = {
  'Entry Detail': 'Entry Detail Context Menu - Delete Pressed',
  'Zone Entries List': 'Zone Entries List - Delete Pressed',
};

/** Asks, then deletes the log. */
export function useConfirmLogDeletion({
  entry,
  foodLogWithFoodItems,
  isOnEntryDetailsScreen,
  place = 'Entry Detail',
}: LogToDelete) {
  const navigation = useNavigation();
  const { mutateAsync: deleteMeal } = useDeleteFoodLogWithMacros();
  const { mutateAsync: deleteLog } = useDeleteLog(entry);

  const deleteIt = async () => {
    posthogCapture(`${place} - Delete Initiated`);
    try {
      // A meal's own deletion needs the timestamp from `foodLogWithFoodItems`. Without that object
      // even a log of type FoodWithMacros takes the plain path.
      if (entry.type === HealthLogType.FoodWithMacros && foodLogWithFoodItems)
        await deleteMeal({ logId: entry.id, logTimestamp: foodLogWithFoodItems.timestamp });
      else await deleteLog({ id: entry.id });
    } catch {
      return; // The member and the log have been told.
    }
    // Reached only when the awaited mutation did not reject, so a failed deletion leaves the page
    // open.
    posthogCapture(`${place} - Delete Succeeded`, { type: entry.type });
    if (isOnEntryDetailsScreen) navigation.goBack();
  };
  return (onCancel?: () => void) => {
    posthogCapture(PRESSED[place]);
    askBeforeDeletion(() => void deleteIt(), onCancel);
  };
}
