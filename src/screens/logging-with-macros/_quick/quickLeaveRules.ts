import { useQuickLoggingWithMacrosState } from '@/data/quick-logging/useQuickLoggingWithMacrosState';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { alert } from '@/platform/alert';

/** Lets the screen close once without a question: the meal is saved, or the member gave it up. */
let mayLeave = false;

export function markQuickLogDiscardNavigationPending(): void {
  mayLeave = true;
}

export function consumeQuickLogDiscardNavigationPending(): boolean {
  const could = mayLeave;
  mayLeave = false;
  return could;
}

/** Leaves at once where nothing would be lost; else the member decides. */
export function confirmLeaveQuickLog(leave: () => void): void {
  if (!useQuickLoggingWithMacrosState.getState().derived.hasUnsavedChanges) return leave();
  const discard = () => {
    markQuickLogDiscardNavigationPending();
    leave();
    posthogCapture('Quick Logging - Discarded Log In Progress');
  };
  alert('Discard changes?', 'Are you sure you want to discard the meal you have in progress?', [
    { text: 'Cancel', style: 'cancel' },
    { text: 'Discard', style: 'destructive', onPress: discard },
  ]);
}
