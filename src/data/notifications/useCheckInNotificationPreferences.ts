/*
 * Shows two stored preferences as one switch: it is on if either is on, and a change writes the
 * same value to both.
 */
import { useNotificationPreferences } from './useNotificationPreferences';

/** The two kinds of check-in notifications, which are always on or off together. */
export function useCheckInNotificationPreferences() {
  const [preferences, setPreferences] = useNotificationPreferences();
  const isOn = preferences.check_ins_scheduled === true || preferences.check_ins_triggered === true;
  // The updater starts from the current value, so the other kinds of notification keep their
  // setting.
  const setCheckInNotifications = (on: boolean) =>
    setPreferences((current) => ({ ...current, check_ins_scheduled: on, check_ins_triggered: on }));
  return {
    areCheckInNotificationsDisabled: !isOn,
    enableCheckInNotifications: () => setCheckInNotifications(true),
    setCheckInNotifications,
    getCheckInNotificationState: () => isOn,
  };
}
