/*
 * Shows the disclaimer over a darkened picture and records the member's agreement in the session.
 * The screen goes back when that has succeeded; after a failure it stays, with a message, so that
 * the button can be pressed again.
 */
import { useNavigation } from '@react-navigation/native';

import { DisclaimerMessage } from '@/components/legal/DisclaimerMessage';
import { PicturePage } from '@/components/onboarding-pages/PicturePage';
import { trackOnboardingEvent } from '@/data/onboarding-tasks/trackOnboardingEvent';
import { useSession } from '@/data/session/useSession';
import { Toast } from '@/design-system/toast/Toast';
import picture from '@/images/onboarding/onboarding-disclaimer.jpg';
import { logger } from '@/lib/instrumentation/logger';

/** What Tidera is not for. It closes only once the member agrees. */
export function DisclaimerV2() {
  const { goBack } = useNavigation();
  const accept = async () => {
    try {
      trackOnboardingEvent('Disclaimer Accepted');
      // getState() reads the session store at the moment of the press, without subscribing this
      // screen to it. The await matters: a rejection jumps to the catch and so passes over
      // goBack().
      await useSession.getState().disclaimSession(true);
      goBack();
    } catch (error) {
      // The cause goes to the log, while the member sees the general text below.
      logger.error('[DisclaimerV2] Error disclaiming session', { error });
      Toast.show({
        type: 'error',
        text1: 'Could not accept disclaimer',
        text2: 'There was an issue disclaiming the session. Please try again later.',
      });
    }
  };
  return (
    <PicturePage
      buttonId="disclaimerV2.iUnderstandButton"
      buttonTitle="I understand and agree"
      darkenOpacity={0.6}
      isCentered
      onPress={accept}
      picture={picture}>
      <DisclaimerMessage forceDark />
    </PicturePage>
  );
}
