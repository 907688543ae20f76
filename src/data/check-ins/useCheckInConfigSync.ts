import { inTurn } from '@/lib/inTurn';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { layChangesOver } from './CheckInConfigEntry';
import { beginSaving, endSaving, useCheckInConfigStore } from './useCheckInConfigStore';
import { useSetCheckInConfigurationMutation } from './useSetCheckInConfigurationMutation';

/** Saves what the member has changed in the store. What could not be saved, or was changed meanwhile, stays there. */
export function useCheckInConfigSync() {
  const { mutateAsync } = useSetCheckInConfigurationMutation();
  const isSaving = useCheckInConfigStore((state) => state.isSaving);

  async function save(): Promise<boolean> {
    const changed = beginSaving();
    let isSaved = false;
    try {
      await mutateAsync((present) => {
        const input = layChangesOver(present, changed);
        const checkInIds = input.map(({ checkInId }) => checkInId);
        posthogCapture('Check In Config - Configurations Saved', {
          configurationsCount: input.length,
          checkInIds,
        });
        return input;
      });
      isSaved = true;
    } catch {
      // It was reported where it failed.
    }
    endSaving(isSaved);
    return isSaved;
  }
  /** Tells whether it worked. */
  const syncWithBackend = () => inTurn('changed check-ins', save).catch(() => false);
  return { syncWithBackend, isSaving };
}
