import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Linking, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useNotificationControls } from '@/components/notifications/NotificationContext';
import { EducationPage } from '@/components/onboarding-tasks/EducationPage';
import { OnboardingTaskInputStatus, OnboardingTaskType } from '@/data/gql/enums';
import { trackOnboardingEvent } from '@/data/onboarding-tasks/trackOnboardingEvent';
import { useOnboardingTaskActions } from '@/data/onboarding-tasks/useOnboardingTaskActions';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { logger } from '@/lib/instrumentation/logger';

const TASK = OnboardingTaskType.EnableNotifications;
const { Completed, Skipped } = OnboardingTaskInputStatus;

/** Asks whether the app may send notifications, and says for what. */
export function PushNotificationsV2() {
  useNewScreenHeaderStyle('Notifications');
  const styles = createStyles(useTheme());
  const { bottom } = useSafeAreaInsets();
  const { goBack } = useNavigation();
  const { updateTaskStatus } = useOnboardingTaskActions();
  const { notificationStatus, request } = useNotificationControls();
  const [isAsking, setIsAsking] = useState(false);
  const isBlocked = notificationStatus === 'blocked';

  const end = (status: OnboardingTaskInputStatus) => {
    updateTaskStatus(TASK, status);
    goBack();
  };
  const enable = async () => {
    setIsAsking(true);
    trackOnboardingEvent('Enable Notifications Pressed', { notificationStatus });
    try {
      if (isBlocked) await Linking.openSettings();
      else if (notificationStatus !== 'granted') await request();
    } catch (error) {
      logger.error('[PushNotificationsV2] Error handling push notifications status', { errorInfo: error });
    }
    end(Completed);
  };
  const leaveForLater = () => {
    trackOnboardingEvent('Enable Notifications Skipped');
    end(Skipped);
  };
  return (
    <View style={styles.screen}>
      <TideraScrollView contentContainerStyle={styles.content}>
        <EducationPage
          heading="Stay on track"
          picture={{ taskType: TASK, label: 'A Tidera notification on a phone' }}
          rows={[
            ['insights', 'Glucose and meal insights'],
            ['restaurant', 'Meal scores when they are ready'],
            ['science', 'Lab results and important updates'],
          ]}
          text="Get timely updates when Tidera has something useful for you. You can choose which alerts to keep at any time."
        />
      </TideraScrollView>
      <View style={[styles.footer, { paddingBottom: bottom + 16 }]}>
        <TideraButton
          buttonId="onboarding.enableNotifications"
          disabled={isAsking}
          onPress={() => void enable()}
          size="large"
          title={isBlocked ? 'Open Settings' : 'Continue'}
        />
        <TideraButton
          buttonId="onboarding.skipNotifications"
          onPress={leaveForLater}
          size="large"
          title="Not now"
          type="grey"
        />
      </View>
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  screen: { backgroundColor: colors.background.primary, flex: 1 },
  content: { gap: 16, padding: 24 },
  footer: { gap: 12, paddingHorizontal: 24, paddingTop: 16 },
}));
