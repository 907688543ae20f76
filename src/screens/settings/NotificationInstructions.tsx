/*
 * Lists the steps for allowing notifications in the phone's settings, above a button that opens
 * those settings. The screen also watches the notification status from the shared context and goes
 * back by itself once that is 'granted', so the member need not close it by hand.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';

import { useNotificationControls } from '@/components/notifications/NotificationContext';
import { DevicePlatform } from '@/constants/DevicePlatform';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Footnote } from '@/design-system/typography/Footnote';
import { Title2 } from '@/design-system/typography/Title2';
import { openSettings } from '@/platform/settings';

/**
 * Chosen once, when the module loads, as the platform cannot change while the app runs. Whatever
 * is not iOS gets the second list. The numbers are added on screen from the position, so steps can
 * be moved freely, but each text is also a React key and must differ from the others.
 */
const STEPS = DevicePlatform.isIOS
  ? [
      'Open the Settings app on your iOS device',
      'Tap on "Notifications".',
      'Scroll down and select our app from the list of apps.',
      'Toggle the switch next to "Allow Notifications".',
    ]
  : [
      'Open the Settings app on your phone',
      'Tap on "Notifications".',
      'Select our app from the list of apps.',
      'Toggle the switch next to "Allow Notifications".',
    ];

/** How to allow notifications once the phone no longer lets the app ask. */
export function NotificationInstructions() {
  const styles = createStyles(useTheme());
  const { goBack } = useNavigation();
  const { notificationStatus } = useNotificationControls();
  useNewScreenHeaderStyle('Notifications');
  // Going back is a side effect and so belongs in an effect, not in the render. It runs after the
  // first render too, so a screen opened with the permission already granted closes at once. With
  // the status among the dependencies, it runs again when that changes.
  useEffect(() => {
    // With any other status the instructions stay on view.
    if (notificationStatus === 'granted') goBack();
  }, [goBack, notificationStatus]);
  return (
    <ScrollingScreenContainer defaultPadding>
      <View style={styles.content}>
        <TideraIcon name="settings" size={72} />
        <Title2 accessibilityRole="header">To turn on push notifications, follow these steps:</Title2>
        <View style={styles.steps}>
          {STEPS.map((step, index) => (
            <Body key={step}>{`${index + 1}. ${step}`}</Body>
          ))}
        </View>
        <TideraButton
          buttonId="notificationInstructions.openSettingsButton"
          onPress={() => void openSettings()}
          size="medium"
          title="Open Settings"
        />
        <Footnote color="secondary">
          Keep in mind that you will need to keep push notifications enabled in order to receive important
          notifications from Tidera.
        </Footnote>
      </View>
    </ScrollingScreenContainer>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  content: { gap: spacing.l },
  steps: { gap: spacing.sm },
}));
