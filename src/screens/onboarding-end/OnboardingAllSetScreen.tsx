/*
 * Closes the set-up with a welcome page whose button marks the disclaimer in the session and then
 * advances the onboarding machine. Unlike the disclaimer page it sends no event for a finished
 * onboarding, only NEXT.
 */
import { PicturePage } from '@/components/onboarding-pages/PicturePage';
import { useSession } from '@/data/session/useSession';
import { useOnboardingMachine } from '@/data/start-up/useOnboardingMachine';
import { TimezoneChecker } from '@/data/sync-starts/TimezoneChecker';
import { palette } from '@/design-system/theme/palette';
import { Body } from '@/design-system/typography/Body';
import { Title1 } from '@/design-system/typography/Title1';
import picture from '@/images/onboarding/onboarding-all-set.jpg';

/** The end of the set-up. */
export function OnboardingAllSetScreen() {
  const machine = useOnboardingMachine();
  const begin = async () => {
    // The session is updated before the machine moves, so whatever follows NEXT starts after this
    // call has finished. A failure here keeps the member on the page.
    await useSession.getState().disclaimSession(true);
    machine?.send({ type: 'NEXT' });
  };
  return (
    <>
      <TimezoneChecker />
      <PicturePage buttonTitle="Let's get started" darkenOpacity={0.7} onPress={begin} picture={picture}>
        <Title1
          accessibilityRole="header"
          color={palette.gray[50]}
          maxFontSizeMultiplier={1.2}
          style={{ marginBottom: 54 }}>
          You're all set
        </Title1>
        <Body color={palette.gray[100]} style={{ marginBottom: 16 }}>
          We're so excited to be your guide on your journey to improved metabolic health.
        </Body>
      </PicturePage>
    </>
  );
}
