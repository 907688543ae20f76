/*
 * Explains why health data is wanted, asks for the permissions on a press and then moves the
 * onboarding on. A press runs connect, which waits for the request, notes that it was shown and,
 * after a short delay, sends the machine its event. An error is logged and doesn't hold the member
 * up.
 */
import { useState } from 'react';

import { useHealthPermissionRequester } from '@/components/health/useHealthPermissionRequester';
import { DevicePlatform } from '@/constants/DevicePlatform';
import { useHealth } from '@/data/health/useHealth';
import { useOnboardingMachine } from '@/data/start-up/useOnboardingMachine';
import { Body } from '@/design-system/typography/Body';
import { Title1 } from '@/design-system/typography/Title1';
import picture from '@/images/onboarding/onboarding-answers.jpg';
import { logger } from '@/lib/instrumentation/logger';

import { ScreenWrapper } from './_components/ScreenWrapper';
import { StepScrollView } from './_components/StepScrollView';

/** So that the member sees the phone's window close before the next step comes. */
const NEXT_STEP_MS = 500;

/** Asks to read the phone's health store. Whatever the answer, the next step follows. */
export function HealthPermission() {
  const machine = useOnboardingMachine();
  const requestPermissions = useHealthPermissionRequester();
  const [isAsking, setIsAsking] = useState(false);
  const healthApp = DevicePlatform.getDeviceHealthAppName();
  const connect = async () => {
    // Never set back: the button has to stay without a handler through the request and the delay
    // after it, or another press would ask again and send the event twice.
    setIsAsking(true);
    try {
      await requestPermissions();
      // Skipped when the request throws, so the note is made only after a request that went
      // through.
      await useHealth.getState().setHealthModalShown(true);
    } catch (error) {
      logger.error('[HealthPermissionView] Error requesting health permissions', { error });
    }
    // Stands after the catch, so that it runs on success and failure alike.
    setTimeout(
      () => machine?.send({ type: 'FINISHED_ONBOARDING', healthPermissionsSeen: true }),
      NEXT_STEP_MS,
    );
  };
  return (
    <ScreenWrapper image={picture}>
      <StepScrollView
        nextButtonTitle={DevicePlatform.isIOS ? 'Continue' : 'Connect'}
        onSubmit={isAsking ? null : () => void connect()}>
        <Title1 accessibilityRole="header">{`Let's Connect ${healthApp}`}</Title1>
        <Body color="secondary">
          We can import sleep, activity and heart rate data to show you how these habits impact your metabolic
          health.
        </Body>
      </StepScrollView>
    </ScreenWrapper>
  );
}
