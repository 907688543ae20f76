/*
 * Keeps the member's choice for each kind of notification together in one user value, with
 * defaults. The type of the kinds comes from the keys of the defaults, so a kind added there is
 * known to the type checker too.
 */
import { TELL_WHEN_REFUSED, useUserValue } from '@/data/user/useUserValue';

/** Which notifications the member wants. The backend sends them. */
const DEFAULT_NOTIFICATION_PREFERENCES = {
  morning_sms_notification: false,
  weekly_sms_notification: false,
  spike_detected: true,
  zone_score_ready: true,
  panel_results_ready: true,
  no_meal_logged_today: true,
  coach_message: true,
  appointment_reminders: false,
  check_ins_scheduled: true,
  check_ins_triggered: true,
};

export type NotificationKind = keyof typeof DEFAULT_NOTIFICATION_PREFERENCES;
/**
 * Partial, so readers have to reckon with a kind that has no value.
 */
type NotificationPreferences = Partial<Record<NotificationKind, boolean>>;

export const useNotificationPreferences = () =>
  useUserValue<NotificationPreferences>(
    'push_notification_preference',
    DEFAULT_NOTIFICATION_PREFERENCES,
    TELL_WHEN_REFUSED,
  );
