/*
 * Shows the notification switches and turns presses into stored preferences, PostHog events or a
 * request for the phone's permission. Two kinds of switch run side by side: message switches write
 * their preference whatever the phone allows, while push switches first need its permission. Both
 * kinds end in a preference setter, except check-ins, which keep their state in a hook of their
 * own. Appointment reminders take a detour through a confirmation sheet before they are turned on.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';

import { useNotificationControls } from '@/components/notifications/NotificationContext';
import { useCheckInNotificationPreferences } from '@/data/notifications/useCheckInNotificationPreferences';
import {
  type NotificationKind,
  useNotificationPreferences,
} from '@/data/notifications/useNotificationPreferences';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';
import { SettingsGroup } from '@/design-system/settings/SettingsGroup';
import { SettingSwitchRow } from '@/design-system/settings/SettingSwitchRow';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import type { ScreenNavigation } from '@/navigation/core/routes';

import { AppointmentReminderConfirmationModal } from './_components/AppointmentReminderConfirmationModal';
import { EnableNotificationsCallout } from './_components/EnableNotificationsCallout';

/**
 * Rows are drawn in this order, and the kind serves as React key, preference name and event type,
 * so a kind may stand here once. A kind with no stored preference counts as on, unlike the message
 * switches, which start as off.
 */
const PUSH_ROWS: readonly [NotificationKind, label: string][] = [
  ['spike_detected', 'Detecting a spike'],
  ['zone_score_ready', 'Meal score analyzed'],
  ['panel_results_ready', 'Blood panel results ready'],
  ['no_meal_logged_today', 'No meal logged today'],
  ['coach_message', 'Messages from your coach'],
];

/**
 * Push switches and message switches report under different event names: the first sends the kind
 * as a property, the second puts the name into the event itself.
 */
const reportToggle = (type: string, isOn: boolean) =>
  posthogCapture(`Notifications - Notification Toggled ${isOn ? 'on' : 'off'}`, { type });
const reportMessage = (name: string, isOn: boolean) =>
  posthogCapture(`Notifications - ${name} Notification ${isOn ? 'Enabled' : 'Disabled'}`);

/** Which notifications Tidera sends, and the way to allow them on this phone. */
export function NotificationSettings() {
  const styles = createStyles(useTheme());
  const navigation = useNavigation<ScreenNavigation>();
  const { notificationStatus, request } = useNotificationControls();
  const [preferences, setPreferences] = useNotificationPreferences();
  const checkIns = useCheckInNotificationPreferences();
  const [isConfirming, setIsConfirming] = useState(false);
  useNewScreenHeaderStyle('Notifications');

  // 'limited' counts as allowed. With any other status the push switches show off even when the
  // stored preference is on, and that preference shows again once permission is given.
  const isPushAllowed = notificationStatus === 'granted' || notificationStatus === 'limited';
  const isRefused = notificationStatus === 'blocked' || notificationStatus === 'denied';
  // A blocked status leads to the instructions screen; any other status asks for permission
  // through request(). The callout and the push switches share this path.
  const allow = () => {
    if (notificationStatus === 'blocked') navigation.push('NotificationInstructions');
    else void request();
  };
  // The updater form builds on the latest preferences, so a change to one kind keeps the values of
  // the others.
  const set = (kind: NotificationKind, isOn: boolean) =>
    setPreferences((current) => ({ ...current, [kind]: isOn }));
  const setMessage = (kind: NotificationKind, name: string) => (isOn: boolean) => {
    reportMessage(name, isOn);
    set(kind, isOn);
  };
  /** While the phone forbids notifications, a switch asks for them and changes nothing else. */
  const setPush = (type: string, write: (isOn: boolean) => void) => (isOn: boolean) => {
    // Leaving before the report and the write means a press that merely asks for permission is
    // neither counted nor stored. With status 'denied', pressing 'Detecting a spike' runs
    // request() and leaves spike_detected as it was.
    if (!isPushAllowed) return allow();
    reportToggle(type, isOn);
    write(isOn);
  };
  const setReminders = (isOn: boolean) => {
    // Turning on opens the sheet and stores nothing yet, so the switch goes on showing the stored
    // value until the member confirms. Turning off needs no confirmation.
    if (isOn) return setIsConfirming(true);
    reportMessage('Appointment Reminder', false);
    set('appointment_reminders', false);
  };

  return (
    <ScrollingScreenContainer contentContainerStyle={styles.content}>
      {isRefused && <EnableNotificationsCallout onAllow={allow} />}
      <SettingsGroup title="Push Notifications">
        <SettingSwitchRow
          description="Get a notification each morning with your health highlights from Tidera."
          label="Daily highlights"
          onValueChange={setMessage('morning_sms_notification', 'SMS')}
          value={preferences.morning_sms_notification ?? false}
        />
        <SettingSwitchRow
          description="Get a notification every Sunday with your weekly program recap from Tidera."
          label="Weekly program recap"
          onValueChange={setMessage('weekly_sms_notification', 'Weekly SMS')}
          value={preferences.weekly_sms_notification ?? false}
        />
        {PUSH_ROWS.map(([kind, label]) => (
          <SettingSwitchRow
            key={kind}
            label={label}
            onValueChange={setPush(kind, (isOn) => set(kind, isOn))}
            value={isPushAllowed && (preferences[kind] ?? true)}
          />
        ))}
        <SettingSwitchRow
          label="Appointment reminders"
          onValueChange={setReminders}
          value={preferences.appointment_reminders ?? false}
        />
        <SettingSwitchRow
          label="Check-ins"
          onValueChange={setPush('check_ins', checkIns.setCheckInNotifications)}
          showSeparator={false}
          value={isPushAllowed && checkIns.getCheckInNotificationState()}
        />
        <View style={styles.link}>
          <InlineTextButton
            buttonId="notifications.configureIndividualCheckIns"
            label="Configure notifications for individual check-ins"
            onPress={() => {
              posthogCapture('Notifications - Navigate to Check-ins Configuration');
              // The event has been sent by now. Without a parent navigator the optional call does
              // nothing.
              navigation.getParent()?.navigate('ProgramFlowModal', { screen: 'CheckInsConfiguration' });
            }}
            textStyle={styles.linkText}
          />
        </View>
      </SettingsGroup>
      <AppointmentReminderConfirmationModal
        isVisible={isConfirming}
        onCancel={() => setIsConfirming(false)}
        onConfirm={() => {
          // Consent is reported and stored here alone; cancelling closes the sheet and leaves the
          // preference untouched.
          reportMessage('Appointment Reminder', true);
          set('appointment_reminders', true);
          setIsConfirming(false);
        }}
      />
    </ScrollingScreenContainer>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  content: { paddingVertical: spacing.l },
  link: { paddingBottom: spacing.m, paddingHorizontal: spacing.m },
  linkText: { fontSize: 14, lineHeight: 20, textDecorationLine: 'underline' },
}));
