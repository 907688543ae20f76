import { useQuickLoggingWithMacrosState } from '@/data/quick-logging/useQuickLoggingWithMacrosState';
import { useLeaveGuard } from '@/navigation/core/useLeaveGuard';

import { confirmLeaveQuickLog, consumeQuickLogDiscardNavigationPending } from './quickLeaveRules';

const getState = () => useQuickLoggingWithMacrosState.getState();

/**
 * Keeps the screen open while the meal is being saved, and asks before input is lost. With a handler every way
 * out calls that instead.
 */
export function useQuickLeaveGuard(closeHandler?: () => void): void {
  useLeaveGuard({
    mustAsk() {
      if (consumeQuickLogDiscardNavigationPending()) return false;
      const { derived, isSavingLog } = getState();
      return isSavingLog || !!closeHandler || derived.hasUnsavedChanges;
    },
    ask(leave) {
      if (getState().isSavingLog) return;
      if (closeHandler) closeHandler();
      else confirmLeaveQuickLog(leave);
    },
  });
}
