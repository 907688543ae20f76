/*
 * Shows the dialogs and the notice that go with changing a meal's time or converting a legacy
 * meal. The dialogs change no meal themselves: they call back when the member answers yes, and the
 * caller does the rest. The notice only tells of a time that has already been changed.
 */
import { Keyboard } from 'react-native';

import { posthogCaptureMacroTrackingEvent } from '@/data/foodItems/mealAnalytics';
import { displayableRelativeDateTimeOrNull } from '@/lib/dateHelper/dateTexts';
import { showNotice } from '@/lib/notices';
import { alert } from '@/platform/alert';

/** A photo was taken at another time than the meal has. */
export function showChangeTimeConfirmationAlert({
  onConfirmed,
  timeWasAdjustedViaTimePicker,
}: {
  onConfirmed: () => void;
  timeWasAdjustedViaTimePicker: boolean;
}): void {
  // The second text speaks of an existing meal, so a caller that passes false should be asking
  // about a stored one.
  const message = timeWasAdjustedViaTimePicker
    ? "You previously adjusted the meal's time.\n\nDo you want to change the time to match when the photo was taken?"
    : 'Do you want to change the time of this existing meal to match when the photo was taken?';
  alert('Change time', message, [
    { text: 'No', style: 'cancel' },
    { text: 'Yes', onPress: onConfirmed },
  ]);
}

export const showTimeChangedBasedOnImageToast = (timestamp: number): void =>
  showNotice({
    text1: 'Meal time updated',
    text2: `Updated to ${displayableRelativeDateTimeOrNull(timestamp)} based on the capture time of the image.`,
    position: 'top',
    visibilityTime: 5000,
  });

/** A meal of the older form has no foods. Its description can give them. */
export function showLegacyLogAlert(onConfirm: () => void): void {
  posthogCaptureMacroTrackingEvent('Legacy Meal Log Alert - Shown');
  const message =
    'Do you want to convert this legacy meal using the meal describe feature to add food items?\n\n' +
    'Once saved as the new meal type with macros, you will be able to quickly copy it next time!';
  const confirm = () => {
    // The keyboard is put away before onConfirm, which may move the member on to another view.
    Keyboard.dismiss();
    posthogCaptureMacroTrackingEvent('Legacy Meal Log Alert - Confirmed');
    onConfirm();
  };
  // Cancel has no handler, so only the 'Shown' event remains of an alert that was declined.
  alert('Convert legacy meal?', message, [{ text: 'Cancel' }, { text: 'Yes', onPress: confirm }]);
}
