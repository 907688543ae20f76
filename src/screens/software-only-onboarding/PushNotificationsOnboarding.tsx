/*
 * Names the occasions for notifications and, on a press, asks for permission or opens the phone's
 * settings, depending on the present status. Once that call has ended, well or badly, the machine
 * gets its event. Skipping goes past all this through a handler of its own.
 */
import { useState } from 'react';
import { Linking } from 'react-native';

import { useNotificationControls } from '@/components/notifications/NotificationContext';
import { useOnboardingMachine, useOnboardMachineSkip } from '@/data/start-up/useOnboardingMachine';
import { Body } from '@/design-system/typography/Body';
import { Title1 } from '@/design-system/typography/Title1';
import picture from '@/images/onboarding/onboarding-answers.jpg';
import { logger } from '@/lib/instrumentation/logger';

import { ScreenWrapper } from './_components/ScreenWrapper';
import { StepScrollView } from './_components/StepScrollView';

const REASONS = [
  '1. Detecting a spike',
  '2. Meal score analyzed',
  '3. Blood panel results ready',
  '4. New insights available',
];

/** Asks whether the app may send notifications. Whatever the answer, the next step follows. */
export function PushNotificationsOnboarding() {
  const machine = useOnboardingMachine();
  const skip = useOnboardMachineSkip();
  const { notificationStatus, request } = useNotificationControls();
  const [isAsking, setIsAsking] = useState(false);
  const enable = async () => {
    // Stays true from here on, so that a second press can neither ask again nor send the event
    // twice.
    setIsAsking(true);
    try {
      // A blocked app can't bring up the system's question again, so the settings are the only way
      // left. With permission already granted neither call is made, and the step just ends.
      if (notificationStatus === 'blocked') await Linking.openSettings();
      else if (notificationStatus !== 'granted') await request();
    } catch (error) {
      logger.error('[PushNotificationsOnboarding] Error handling push notifications status', {
        errorInfo: error,
      });
    }
    // Also reached after an error, so the flag tells that the member has been through this step,
    // not that permission was given.
    machine?.send({ type: 'FINISHED_ONBOARDING', hasPushNotificationsSetUp: true });
  };
  return (
    <ScreenWrapper image={picture}>
      <StepScrollView nextButtonTitle="Enable" onSkip={skip} onSubmit={isAsking ? null : () => void enable()}>
        <Title1 accessibilityRole="header">Enable push notifications for the Tidera app</Title1>
        <Body>
          We only send notifications for a few key events that give you timely feedback, and you can decide
          which to enable:
        </Body>
        <Body>{REASONS.join('\n')}</Body>
      </StepScrollView>
    </ScreenWrapper>
  );
}
