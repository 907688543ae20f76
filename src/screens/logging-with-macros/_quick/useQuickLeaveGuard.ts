import { useEffect } from 'react';

import { useQuickLoggingWithMacrosState } from '@/data/quick-logging/useQuickLoggingWithMacrosState';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { useLeaveGuard } from '@/navigation/core/useLeaveGuard';
import { alert } from '@/platform/alert';

/** Lets the screen close without a question: the meal is saved. Ends with the screen. */
let mayLeave = false;

export function markQuickLogDiscardNavigationPending(): void {
  mayLeave = true;
}

const getState = () => useQuickLoggingWithMacrosState.getState();

/**
 * Keeps the screen open while the meal is being saved, and asks before input is lost. With a handler every way
 * back calls that instead.
 */
export function useQuickLeaveGuard(closeHandler?: () => void): void {
  useLeaveGuard({
    mustAsk(isFromOutside) {
      const { derived, isSavingLog } = getState();
      const hasHandler = !!closeHandler && !isFromOutside;
      return !mayLeave && (isSavingLog || hasHandler || derived.hasUnsavedChanges);
    },
    ask(leave, isFromOutside) {
      if (getState().isSavingLog) return;
      if (closeHandler && !isFromOutside) return closeHandler();
      const discard = () => {
        leave();
        posthogCapture('Quick Logging - Discarded Log In Progress');
      };
      alert('Discard changes?', 'Are you sure you want to discard the meal you have in progress?', [
        { text: 'Cancel', style: 'cancel' },
        { text: 'Discard', style: 'destructive', onPress: discard },
      ]);
    },
  });
  useEffect(
    () => () => {
      mayLeave = false;
    },
    [],
  );
}
