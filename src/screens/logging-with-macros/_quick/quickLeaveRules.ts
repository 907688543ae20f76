import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { alert } from '@/platform/alert';

/** Lets the screen close once without a question: the meal is saved. */
let mayLeave = false;

export function markQuickLogDiscardNavigationPending(): void {
  mayLeave = true;
}

export function consumeQuickLogDiscardNavigationPending(): boolean {
  const could = mayLeave;
  mayLeave = false;
  return could;
}

/** The member decides whether the meal is lost. */
export function confirmLeaveQuickLog(leave: () => void): void {
  const discard = () => {
    leave();
    posthogCapture('Quick Logging - Discarded Log In Progress');
  };
  alert('Discard changes?', 'Are you sure you want to discard the meal you have in progress?', [
    { text: 'Cancel', style: 'cancel' },
    { text: 'Discard', style: 'destructive', onPress: discard },
  ]);
}
