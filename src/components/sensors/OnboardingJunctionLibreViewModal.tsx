/*
 * Runs a sheet with two modes, one to link a LibreView account and one to unlink it. The shared
 * onboarding hook holds whether it is open and in which mode; the startup store tells whether an
 * account is linked. Pressing the button runs change, which calls the backend, reloads the startup
 * data on success, closes the sheet and shows a toast. Because the sheet can be closed and
 * reopened during a request, openings are counted, and an answer closes only its own.
 */
import { useEffect, useRef, useState } from 'react';

import { connectLibreView, disconnectLibreView } from '@/data/sensors/libreViewAccount';
import { CONNECT_LIBRE_SENSOR_BUTTON_TITLE } from '@/data/sensors/sensorTexts';
import { useSensorStatus } from '@/data/sensors/useSensorStatus';
import { useShowJunctionLibreViewOnboarding } from '@/data/sensors/useShowJunctionLibreViewOnboarding';
import { StartupDataManager } from '@/data/start-up/StartupDataManager';
import { useStartupDataStore } from '@/data/start-up/useStartupDataStore';
import { useMe } from '@/data/user/useMe';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { TideraTextInput } from '@/design-system/inputs/TideraTextInput';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { BottomSheetModalWithClose } from '@/design-system/sheets/BottomSheetModalWithClose';
import { Toast } from '@/design-system/toast/Toast';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { LIBRE_CONNECTION } from './libreTexts';

const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;
const CONNECT_SHEET = 'onboardingJunctionLibreViewModal';

/**
 * The keys refused and failed match the outcomes of the account calls, so the error toast looks
 * its text up by outcome. Renaming one means renaming the other.
 */
const TEXTS = {
  connect: {
    event: 'Connection',
    done: 'Successfully connected to Libre',
    refused: 'Failed to connect to Libre. Try again later.',
    failed: 'There was an error connecting your Libre account. Please try again later or contact support.',
  },
  disconnect: {
    event: 'Disconnect',
    done: 'Successfully disconnected from FreeStyle Libre',
    refused: 'Failed to disconnect. Try again later.',
    failed: 'There was an error disconnecting your Libre account. Please try again later.',
  },
};

/** Links the member's LibreView account, or parts from it. It opens over whatever tab is on view. */
export function OnboardingJunctionLibreViewModal() {
  const { visible, mode, closeOnboarding } = useShowJunctionLibreViewOnboarding();
  // A reading on record means that the member has shared data before, which selects the wording
  // for connecting again.
  const hadGlucose = Boolean(useSensorStatus()?.mostRecentValue);
  // Null means that the startup data has not been answered yet. That must stay distinct from
  // false, or a leftover sheet would be judged too early.
  const isLinked = useStartupDataStore(({ answeredAt, sensorStatus }) =>
    answeredAt ? Boolean(sensorStatus?.isConnected) : null,
  );
  const { refetchMe } = useMe();
  const [email, setEmail] = useState('');
  const [isRunning, setIsRunning] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const isConnecting = mode === 'connect';
  /** Counts the openings: a late answer closes none that has followed. */
  const opening = useRef(0);

  // Runs at the mount and whenever the sheet opens, closes or changes its mode, so each of these
  // makes a running request outdated. Closing also clears the address, and the next opening starts
  // empty.
  useEffect(() => {
    opening.current++;
    if (!visible) return setEmail('');
    posthogCapture(
      isConnecting ? 'Libre - Junction - Onboarding shown' : 'Libre - Junction - Disconnect modal shown',
    );
  }, [isConnecting, visible]);

  // One that was open when the app ended opens again. Its change may have worked by then, here or on another phone.
  const isLeftOver = useRef(visible);
  // Decides once, at the first known link state. A leftover connect sheet closes if the account is
  // linked, a leftover disconnect sheet if it is not; otherwise it stays. Clearing the ref keeps
  // later changes of the link state from closing a sheet through this effect.
  useEffect(() => {
    if (isLinked === null) return;
    if (isLeftOver.current && isLinked === isConnecting) closeOnboarding();
    isLeftOver.current = false;
  }, [closeOnboarding, isConnecting, isLinked]);

  async function change(): Promise<void> {
    setIsRunning(true);
    setHasFailed(false);
    // Taken before the first await. If it is 4 here and the count has reached 6 by the time of the
    // answer, the sheet on view is another one and stays open.
    const own = opening.current;
    const outcome = await (isConnecting ? connectLibreView(email) : disconnectLibreView());
    const texts = TEXTS[mode];
    posthogCapture(`Libre - Junction - ${texts.event} ${outcome === 'done' ? 'success' : 'failed'}`);
    // The reload is awaited before the sheet closes, so the screens behind it already know the new
    // link state. The member's own data is fetched alongside without waiting.
    if (outcome === 'done') {
      void refetchMe();
      await StartupDataManager.reloadStartupData();
      if (opening.current === own) closeOnboarding();
      Toast.show({ text1: texts.done });
    } else {
      // Failed is the outcome without a clear reply. Its toast stays until it is dismissed, and in
      // connect mode the button then reads Try again. A refusal has a toast that hides by itself.
      const hasNoAnswer = outcome === 'failed';
      if (hasNoAnswer && isConnecting) {
        setHasFailed(true);
        posthogCapture('Libre - Junction - Onboarding error shown');
      }
      Toast.show({ type: 'error', text1: texts[outcome], autoHide: !hasNoAnswer });
    }
    setIsRunning(false);
  }

  // What both modes share. The sheet stays open when its button is pressed, since change closes it
  // only after success and the spinner needs a place to show.
  const sheet = {
    visible,
    onClose: closeOnboarding,
    image: isRunning ? (
      <LoadingIndicator size="large" />
    ) : (
      <TideraIcon color="primary" name="sensors" size={50} />
    ),
    keepOpenOnCtaPress: true,
    onCtaPress: () => void change(),
  };
  if (!isConnecting)
    return (
      <BottomSheetModalWithClose
        {...sheet}
        body="This will disconnect your FreeStyle Libre sensor from Tidera. You will stop receiving glucose data until you reconnect."
        ctaButtonText={isRunning ? 'Disconnecting...' : 'Disconnect'}
        ctaDisabled={isRunning}
        dismissButtonText="Cancel"
        modalId="disconnectJunctionLibreViewModal"
        title="Disconnect FreeStyle Libre"
      />
    );
  const idleTitle = hasFailed ? 'Try again' : CONNECT_LIBRE_SENSOR_BUTTON_TITLE;
  return (
    <BottomSheetModalWithClose
      {...sheet}
      {...LIBRE_CONNECTION[hadGlucose ? 'again' : 'fresh']}
      avoidKeyboard
      ctaButtonText={isRunning ? 'Connecting...' : idleTitle}
      ctaDisabled={isRunning || !EMAIL.test(email.trim())}
      dismissButtonText="Skip"
      modalId={CONNECT_SHEET}>
      <TideraTextInput
        accessibilityLabel="LibreView email address"
        autoCapitalize="none"
        autoCorrect={false}
        keyboardType="email-address"
        onChangeText={setEmail}
        placeholder="Your LibreView email address"
        testID={`${CONNECT_SHEET}.emailInput`}
        textContentType="emailAddress"
        value={email}
      />
    </BottomSheetModalWithClose>
  );
}
