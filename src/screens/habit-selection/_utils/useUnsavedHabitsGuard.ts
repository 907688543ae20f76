import {
  selectHasUnsavedChanges,
  useHabitsConfigDraftStore,
} from '@/data/habit-targets/habits-config-draft/store';
import { useLeaveGuard } from '@/navigation/core/useLeaveGuard';
import { type AlertButton, alert } from '@/platform/alert';

/** Asks before a change of habits is lost. What cannot be saved yet can only be discarded. */
export function useUnsavedHabitsGuard(save?: () => void): void {
  const getState = useHabitsConfigDraftStore.getState;
  useLeaveGuard({
    mustAsk: () => selectHasUnsavedChanges(getState()),
    ask(leave) {
      const discard = () => {
        getState().reset();
        leave();
      };
      const buttons: AlertButton[] = [
        { text: 'Cancel', style: 'cancel' },
        { text: 'Discard', style: 'destructive', onPress: discard },
      ];
      if (save) buttons.push({ text: 'Save', onPress: save });
      alert('Unsaved Changes', 'You have unsaved changes. What would you like to do?', buttons);
    },
  });
}
