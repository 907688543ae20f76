import { posthogCaptureMacroTrackingEvent } from '@/data/foodItems/mealAnalytics';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { alert } from '@/platform/alert';

/** Lets the screen close without a question: its work is done. Ends with the screen. */
let mayLeave = false;

/** The screen refuses to close while the meal is being saved, so the store must have ended that first. */
export function markDetailedLoggingDiscardNavigationPending(): void {
  mayLeave = true;
}

export function consumeDetailedLoggingDiscardNavigationPending(): boolean {
  const could = mayLeave;
  mayLeave = false;
  return could;
}

/** Whether something that the member entered would be lost now. */
export function getShouldShowDiscardLoggingChangesConfirmation(): boolean {
  const { aiAnalysisIsProcessing, customFoodItemFormIsVisible, derived, recipeFormIsVisible } =
    useLoggingWithMacrosState.getState();
  const hasChanged = derived.mode === 'existing' ? derived.existingHasChanges : derived.logFoodItemsCount > 0;
  return (
    hasChanged ||
    derived.hasUnanalyzedAiMealDescription ||
    derived.hasUnanalyzedAiPhoto ||
    aiAnalysisIsProcessing ||
    // A food or a recipe is being written over the meal. Its own way back closes only that.
    customFoodItemFormIsVisible ||
    recipeFormIsVisible
  );
}

/** Whether the screen may not simply close: something would be lost, or the meal is being saved. */
export const isMealHeld = (): boolean =>
  !mayLeave &&
  (useLoggingWithMacrosState.getState().isSavingLog || getShouldShowDiscardLoggingChangesConfirmation());

/** Leaves at once, after a question, or not at all while the meal is being saved. */
export function confirmLeaveLoggingWithMacrosIfNeeded(proceed: () => void): void {
  const { derived, isSavingLog } = useLoggingWithMacrosState.getState();
  if (isSavingLog) return;
  if (!getShouldShowDiscardLoggingChangesConfirmation()) return proceed();

  const isExisting = derived.mode === 'existing';
  const discard = () => {
    proceed();
    posthogCaptureMacroTrackingEvent(
      isExisting ? 'Discarded Changes to Log' : 'Discarded Log with Unsaved Items',
    );
  };
  alert(
    'Unsaved Changes',
    isExisting
      ? 'There are unsaved changes. Are you sure you want to discard them?'
      : 'There are unsaved items. Are you sure you want to discard this meal?',
    [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Yes, Discard', onPress: discard },
    ],
  );
}
