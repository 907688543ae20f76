/*
 * Words the two alerts about switching away from a quick log that already holds input. One merely
 * informs; the other asks, and leaves the discarding and switching to the caller's onConfirm. Both
 * name what would go unused, by the mode that is being left.
 */
import { posthogCaptureMacroTrackingEvent } from '@/data/foodItems/mealAnalytics';
import { warningHaptic } from '@/lib/haptics';
import type { LogInputMode } from '@/navigation/core/logInputModes';
import { alert } from '@/platform/alert';

import type { QuickLogMode } from './quickLogModes';

/**
 * Takes the mode being left, not the new one: 'aiDescribe' gives "meal description", and otherwise
 * it is "photo".
 */
const whatIsLost = (existingMode: QuickLogMode) => {
  const input = existingMode === 'aiDescribe' ? 'meal description' : 'photo';
  return `The ${input} you already provided will not be used in this new mode.`;
};

export const showModeChangeAlertWithExistingData = (existingMode: QuickLogMode): void =>
  alert(
    'Note about mode changes',
    `${whatIsLost(existingMode)} You can only use one mode at a time for quick logging.`,
  );

/** Asks before the quick log is given up for a meal that is built item by item. */
export function showModeChangeConfirmationAlertForMode({
  existingMode,
  mode,
  onConfirm,
}: {
  existingMode: QuickLogMode;
  mode: LogInputMode;
  onConfirm: () => void;
}): void {
  // Recorded when the alert opens, whatever the member then answers; the mode is the one she wants
  // to go to.
  posthogCaptureMacroTrackingEvent('Mode Change Alert Opened', { mode });
  warningHaptic();
  alert(
    'Discard quick log in progress?',
    `${whatIsLost(existingMode)} Continue only if you're ready to discard this quick log and switch modes.`,
    [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Discard and switch', style: 'destructive', onPress: onConfirm },
    ],
  );
}
