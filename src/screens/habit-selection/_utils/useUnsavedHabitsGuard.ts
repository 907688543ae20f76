import {
  selectHasUnsavedChanges,
  useHabitsConfigDraftStore,
} from '@/data/habit-targets/habits-config-draft/store';
import { useLeaveGuard } from '@/navigation/core/useLeaveGuard';
import { type AlertButton, alert } from '@/platform/alert';

/**
 * Asks before a change of habits is lost. What cannot be saved yet can only be discarded. A change that is being saved
 * goes its way without the screen.
 */
export function useUnsavedHabitsGuard(save?: (leave: () => void) => void): () => void {
  const { getState } = useHabitsConfigDraftStore;
  return useLeaveGuard({
    mustAsk: () => !getState().isSaving && selectHasUnsavedChanges(getState()),
    ask(leave) {
      const discard = () => {
        getState().reset();
        leave();
      };
      const buttons: AlertButton[] = [
        { text: 'Cancel', style: 'cancel' },
        { text: 'Discard', style: 'destructive', onPress: discard },
      ];
      if (save) buttons.push({ text: 'Save', onPress: () => save(leave) });
      alert('Unsaved Changes', 'You have unsaved changes. What would you like to do?', buttons);
    },
  });
}
