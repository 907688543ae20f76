import { useHabitSelectionConfigurationBottomSheet } from '@/components/habits/useHabitSelectionConfigurationBottomSheet';

/** Changes the target of a habit in the draft. Which habits it has is settled by then. */
export const useHabitDraftEditBottomSheet = () =>
  useHabitSelectionConfigurationBottomSheet({
    closeButtonId: 'programReview.habitSheet.close',
    allowRemove: false,
    allowSecondaryHabits: true,
  });
