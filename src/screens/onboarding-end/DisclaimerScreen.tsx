/*
 * Shows the disclaimer over a picture and, on agreement, records it in the session before moving
 * the onboarding machine on.
 */
import { DisclaimerMessage } from '@/components/legal/DisclaimerMessage';
import { PicturePage } from '@/components/onboarding-pages/PicturePage';
import { useSession } from '@/data/session/useSession';
import { useOnboardingMachine } from '@/data/start-up/useOnboardingMachine';
import { TimezoneChecker } from '@/data/sync-starts/TimezoneChecker';
import picture from '@/images/onboarding/onboarding-disclaimer.jpg';

/** What Tidera is not for. The set-up goes on once the member agrees. */
export function DisclaimerScreen() {
  const machine = useOnboardingMachine();
  const agree = async () => {
    // Awaited first: if recording the agreement fails, neither event is sent and the set-up stays
    // on this page.
    await useSession.getState().disclaimSession(true);
    // Sent before NEXT, so the machine has handled the finished onboarding when it is told to
    // advance.
    machine?.send({ type: 'FINISHED_ONBOARDING', hasSeenDisclaimer: true });
    machine?.send({ type: 'NEXT' });
  };
  return (
    <>
      <TimezoneChecker />
      <PicturePage buttonTitle="I understand and agree" darkenOpacity={0.6} onPress={agree} picture={picture}>
        <DisclaimerMessage forceDark />
      </PicturePage>
    </>
  );
}
