/*
 * Holds the set-up pages that consist mainly of text, each a thin layer of wording and callbacks
 * over SetupPage. None keeps state or knows its place in the order: a button press calls a
 * function handed in by the caller. The consent page is the exception, as it takes no callback and
 * opens the agreement itself.
 */
import { Image } from 'expo-image';

import { DevicePlatform } from '@/constants/DevicePlatform';
import { IN_APP_CONSENT_FORM } from '@/constants/environment';
import { Layout } from '@/constants/Layout';
import { SUPPORT_EMAIL } from '@/constants/outsidePages';
import { ALL_IMAGES } from '@/data/sensors/dexcomSetupImages';
import { useNavigateToWebScreen } from '@/navigation/core/useNavigateToWebScreen';

import { SetupPage } from './SetupPage';

/** Whoever has not joined the study sees only this, until they come back from the agreement. */
export function OnboardingDexcomG6Consent() {
  // There is no way on from here by a prop. OnboardingDexcomG6 replaces this page once its consent
  // check turns true.
  const openPage = useNavigateToWebScreen();
  const openAgreement = () =>
    openPage({
      url: IN_APP_CONSENT_FORM,
      title: 'Onboarding Dexcom',
      shouldAuthenticate: true,
      openInModal: true,
    });
  return (
    <SetupPage
      button={{
        buttonId: 'onboardingDexcomGettingStarted.openConsentButton',
        onPress: openAgreement,
        title: 'View Agreement',
      }}
      text={`Real-time streaming is available only to participants who opt-in to our metabolic health study.\n\nIf you do not want to participate in the study, please go back and select the ${DevicePlatform.getDeviceHealthAppName()} option.`}
      title="Getting started with Dexcom"
    />
  );
}

/**
 * Shares its title with the consent page, but its button only moves on.
 */
export const OnboardingDexcomG6GettingStarted = ({ onNext }: { onNext: () => void }) => (
  <SetupPage
    button={{
      buttonId: 'onboardingDexcomGettingStarted.getStartedButton',
      onPress: onNext,
      title: 'Get started',
    }}
    text={`It looks like you'll soon be using a Dexcom CGM. These steps will guide you through the setup process. If you get stuck, please reach out to us at ${SUPPORT_EMAIL}.`}
    title="Getting started with Dexcom"
  />
);

interface HaveYouInstalledProps {
  /**
   * Here onNext belongs to "not yet" and leads to the page that follows. The main button calls
   * onAppIsInstalled instead, so the caller can send members who have the app elsewhere.
   */
  onNext: () => void;
  onAppIsInstalled: () => void;
}

export const OnboardingDexcomG6HaveYouInstalledDexcom = ({
  onAppIsInstalled,
  onNext,
}: HaveYouInstalledProps) => (
  <SetupPage
    button={{
      buttonId: 'onboardingDexcomHaveYouInstalledDexcom.appIsInstalledButton',
      onPress: onAppIsInstalled,
      title: 'App is Installed',
    }}
    onNotYet={onNext}
    text="You'll need it to see your Dexcom data in the Tidera app."
    title="Have you installed the Dexcom app?"
  />
);

interface HasArrivedProps {
  /**
   * The other way round from the page about the app: the main button goes on, and "not yet" calls
   * onDismiss.
   */
  onNext: () => void;
  onDismiss: () => void;
}

export const OnboardingDexcomG6HasYourDexcomArrived = ({ onDismiss, onNext }: HasArrivedProps) => (
  <SetupPage
    button={{
      buttonId: 'onboardingDexcomHasYourDexcomArrived.iHaveTheSensorButton',
      onPress: onNext,
      title: 'I have the sensor',
    }}
    onNotYet={onDismiss}
    text="We can show you how to put it on in the next step."
    title="Has your Dexcom order arrived yet?"
  />
);

/**
 * The picture is sized from the width that SetupPage passes in: a width of 300 gives a height of
 * 240. Small devices get a bottom margin of 30 instead of 90, which leaves more room for the text.
 */
export const OnboardingDexcomG6Ending = ({ onFinish }: { onFinish: () => void }) => (
  <SetupPage
    button={{
      buttonId: 'onboardingDexcomEnding.finishSetupButton',
      onPress: onFinish,
      title: 'Finish setup',
    }}
    renderPicture={(width) => (
      <Image
        contentFit="contain"
        source={ALL_IMAGES.finished}
        style={{
          alignSelf: 'center',
          borderRadius: 16,
          height: width * 0.8,
          marginBottom: Layout.isSmallDevice ? 30 : 90,
          maxWidth: '100%',
          width,
        }}
      />
    )}
    text="Your sensor may be warming up or not applied. Once ready glucose values will appear here."
    title="Data will appear once it's available"
  />
);
