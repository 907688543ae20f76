import {
  selectHasUnsavedChanges,
  useHabitsConfigDraftStore,
} from '@/data/habit-targets/habits-config-draft/store';
import { askAboutUnsavedChanges } from '@/navigation/core/askAboutUnsavedChanges';
import { useLeaveGuard } from '@/navigation/core/useLeaveGuard';

/**
 * Asks before a change of habits is lost. What cannot be saved yet can only be discarded. A change that is being saved
 * goes its way without the screen.
 */
export function useUnsavedHabitsGuard(save?: (leave: () => void) => void): () => void {
  const { getState } = useHabitsConfigDraftStore;
  return useLeaveGuard({
    mustAsk: () => !getState().isSaving && selectHasUnsavedChanges(getState()),
    ask(leave) {
      askAboutUnsavedChanges({
        onDiscard() {
          getState().reset();
          leave();
        },
        onSave: save && (() => save(leave)),
      });
    },
  });
}
