/*
 * Connects the check-in store, its sync with the backend and the navigation's leave guard for the
 * screens that edit check-ins. Saving from the bar and saving from the dialog run through the same
 * function, which leaves the screen only once nothing is unsaved.
 */
import {
  discardChanges,
  hasUnsavedCheckIns,
  useCheckInConfigStore,
} from '@/data/check-ins/useCheckInConfigStore';
import { useCheckInConfigSync } from '@/data/check-ins/useCheckInConfigSync';
import { Toast } from '@/design-system/toast/Toast';
import { watchSignOut } from '@/lib/auth/watchSignOut';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { useLeaveGuard } from '@/navigation/core/useLeaveGuard';
import { alert } from '@/platform/alert';

interface Guard {
  analyticsPrefix: string;
  /** A screen that lies above another one with the same changes lets the member go back to it. */
  enabled?: boolean;
}

/** Saves what the member has changed, with the screen or without it, and asks before they leave it behind unsaved. */
export function useCheckInUnsavedChangesGuard({ analyticsPrefix, enabled = true }: Guard) {
  const { isDirty } = useCheckInConfigStore();
  const { isSaving, syncWithBackend } = useCheckInConfigSync();

  const save = async (leave: () => void) => {
    // Started before the request, so a sign-out during the wait is noticed; then neither a toast
    // nor a navigation follows.
    const isStillSignedIn = watchSignOut();
    const isSaved = await syncWithBackend();
    if (!isStillSignedIn()) return;
    // A failed save keeps the member on the screen. After a successful one the store is read
    // afresh, because isDirty from the render would be out of date: an edit made during the save
    // leaves it dirty, and the screen stays open.
    if (!isSaved)
      Toast.show({ type: 'error', text1: 'Your check-ins could not be saved.', text2: 'Please try again.' });
    else if (!useCheckInConfigStore.getState().isDirty) leave();
  };
  const ask = (leave: () => void) => {
    // With the prefix "Check In Detail", for example, a discard is recorded as "Check In Detail -
    // Unsaved Changes Dialog - Discard".
    const record = (choice: string) =>
      posthogCapture(`${analyticsPrefix} - Unsaved Changes Dialog - ${choice}`);
    const discard = () => {
      record('Discard');
      discardChanges();
      leave();
    };
    const saveAndExit = () => {
      record('Save & Exit');
      void save(leave);
    };
    // Not cancelable, so on Android a tap outside does not dismiss it and an answer comes from one
    // of the three buttons.
    alert(
      'Unsaved Changes',
      'You have unsaved changes to your check-in configuration. What would you like to do?',
      [
        { text: 'Cancel', style: 'cancel', onPress: () => record('Cancel') },
        { text: 'Discard Changes', style: 'destructive', onPress: discard },
        { text: 'Save & Exit', onPress: saveAndExit },
      ],
      { cancelable: false },
    );
  };
  // Unsaved changes are looked up when the member tries to leave, not at render.
  const leave = useLeaveGuard({ mustAsk: () => enabled && hasUnsavedCheckIns(), ask });
  return { isDirty, isSaving, saveAndLeave: () => save(leave) };
}
