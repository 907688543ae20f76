/*
 * Warns on the configuration screen that check-in notifications are off, and offers a button to
 * turn them on. The preference hook supplies both the state and the action, so the callout keeps
 * none of its own and goes away once the hook no longer reports them as disabled.
 */
import { View } from 'react-native';

import { useCheckInNotificationPreferences } from '@/data/notifications/useCheckInNotificationPreferences';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Headline } from '@/design-system/typography/Headline';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

/** Tells a member who has switched off all notifications of check-ins that none will come. */
export function NotificationsOffCallout() {
  const { colors } = useTheme();
  const styles = createStyles(useTheme());
  const { areCheckInNotificationsDisabled, enableCheckInNotifications } = useCheckInNotificationPreferences();
  // Comes after the hooks, which must run on each render. Returning null leaves no empty box in
  // the list.
  if (!areCheckInNotificationsDisabled) return null;
  // The press is recorded before the change is requested, so the event counts presses, whether or
  // not enabling succeeds.
  const enable = () => {
    posthogCapture('Check In Config - Enable Notifications Callout Pressed');
    enableCheckInNotifications();
  };
  // The button's label and the line after it read as one sentence, so a change to one wording
  // needs a look at the other.
  return (
    <View style={styles.callout}>
      <TideraIcon name="warning" style={{ color: colors.text.warning }} />
      <View style={styles.texts}>
        <Headline>Check-in notifications are disabled</Headline>
        <Callout>You won't receive notifications for check-ins even if they're configured here.</Callout>
        <InlineTextButton
          buttonId="checkInsConfig.enableNotifications"
          label="Enable check-in notifications"
          onPress={enable}
        />
        <Callout>to start receiving check-in notifications.</Callout>
      </View>
    </View>
  );
}

const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  callout: {
    backgroundColor: colors.background.warning,
    borderRadius: borderRadii.lg,
    flexDirection: 'row',
    gap: spacing.sm,
    padding: spacing.m,
  },
  texts: { flex: 1, gap: spacing.xs },
}));
