/*
 * Explains what notifications are for and then asks for them, or leads to the phone's settings
 * when asking is no longer possible. Both buttons record an event, write a status for the task and
 * go back, through one shared ending. The notification status decides the title of the main button
 * and what a press on it does.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Linking } from 'react-native';

import { useNotificationControls } from '@/components/notifications/NotificationContext';
import { EducationPage } from '@/components/onboarding-tasks/EducationPage';
import { TaskScreen } from '@/components/onboarding-tasks/TaskScreen';
import { OnboardingTaskInputStatus, OnboardingTaskType } from '@/data/gql/enums';
import { trackOnboardingEvent } from '@/data/onboarding-tasks/trackOnboardingEvent';
import { useOnboardingTaskActions } from '@/data/onboarding-tasks/useOnboardingTaskActions';
import { logger } from '@/lib/instrumentation/logger';

const TASK = OnboardingTaskType.EnableNotifications;
const { Completed, Skipped } = OnboardingTaskInputStatus;

/** Asks whether the app may send notifications, and says for what. */
export function PushNotificationsV2() {
  const { goBack } = useNavigation();
  const { updateTaskStatus } = useOnboardingTaskActions();
  const { notificationStatus, request } = useNotificationControls();
  // Set on the first press and not cleared, since enable ends by leaving the screen; it keeps a
  // second press from asking twice.
  const [isAsking, setIsAsking] = useState(false);
  // Once blocked, the system prompt does not appear again, so only the settings can change the
  // answer.
  const isBlocked = notificationStatus === 'blocked';

  const end = (status: OnboardingTaskInputStatus) => {
    updateTaskStatus(TASK, status);
    goBack();
  };
  const enable = async () => {
    setIsAsking(true);
    trackOnboardingEvent('Enable Notifications Pressed', { taskType: TASK, notificationStatus });
    try {
      // With 'granted' neither branch runs and the task simply ends.
      if (isBlocked) await Linking.openSettings();
      else if (notificationStatus !== 'granted') await request();
    } catch (error) {
      logger.error('[PushNotificationsV2] Error handling push notifications status', { errorInfo: error });
    }
    // Stands after the catch, so a refusal or a failed request completes the task too: Completed
    // means that the member was asked, not that they agreed.
    end(Completed);
  };
  const leaveForLater = () => {
    trackOnboardingEvent('Enable Notifications Skipped', { taskType: TASK });
    end(Skipped);
  };
  return (
    <TaskScreen
      isSubmitDisabled={isAsking}
      submitTitle={isBlocked ? 'Open Settings' : 'Continue'}
      onSkip={leaveForLater}
      onSubmit={() => void enable()}
      skipTitle="Not now"
      title="Notifications">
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
    </TaskScreen>
  );
}
