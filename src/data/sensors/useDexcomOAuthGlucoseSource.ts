/*
 * Offers a GlucoseSource whose readings the backend collects, with refreshes going through
 * refreshSensorData and shared state coming from useSensorLink. Connecting opens a web page, so
 * its outcome isn't returned here: the hook remembers the model in a ref and waits for the sensor
 * status to turn connected. Only then does it store the time of connection for that model.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef } from 'react';

import { IN_APP_DEXCOM_CONNECT_RELATIVE_URL } from '@/constants/environment';
import { usePersistedNumber } from '@/lib/persisted-state/usePersistedNumber';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { useNavigateToWebScreen } from '@/navigation/core/useNavigateToWebScreen';
import { alert } from '@/platform/alert';

import type { GlucoseSource, SensorRefreshTrigger } from './GlucoseSource';
import { refreshSensorData } from './refreshSensorData';
import { useCurrentSensorConfiguration } from './useCurrentSensorConfiguration';
import { useSensorLink } from './useSensorLink';

/** Members of Stelo often have another Dexcom account too. */
function explainSteloLogin(onContinue: () => void): void {
  posthogCapture('Stelo Dexcom OAuth Interstitial - Shown');
  alert(
    'Sign in with the same login you use in the Stelo app',
    "Check your User ID in Stelo → Settings → Account. If it's your phone number, tap 'use it to log in.'",
    [
      { text: 'Cancel', style: 'cancel' },
      {
        text: 'Continue',
        // The page opens from this button alone, so Cancel leaves the pending model untouched.
        onPress() {
          posthogCapture('Stelo Dexcom OAuth Interstitial - Continued');
          onContinue();
        },
      },
    ],
  );
}

/** The readings that the backend fetches from the member's Dexcom account. */
export function useDexcomOAuthGlucoseSource(): GlucoseSource {
  const { navigate } = useNavigation();
  const openPage = useNavigateToWebScreen();
  const configuration = useCurrentSensorConfiguration();
  const model = configuration?.model;
  const run = useCallback(
    (trigger: SensorRefreshTrigger = 'auto') => refreshSensorData(trigger, configuration),
    [configuration],
  );
  const link = useSensorLink(run);
  const isConnected = link.data?.isConnected === true;

  const [, setSteloConnectedAt] = usePersistedNumber('steloOAuthConnectedAt');
  const [, setG7ConnectedAt] = usePersistedNumber('g7OAuthConnectedAt');
  /** The model for which the member has gone to the account page from here. */
  const pending = useRef<'stelo' | 'g7'>(undefined);
  useEffect(() => {
    // The ref tells a connection started from here from one that was there already: on a mount
    // with a linked account it is undefined, and no time is stored.
    if (!isConnected) return;
    if (pending.current === 'stelo') setSteloConnectedAt(Date.now());
    if (pending.current === 'g7') setG7ConnectedAt(Date.now());
    // Cleared after use, so that a later drop and return of the connection doesn't overwrite the
    // stored time.
    pending.current = undefined;
  }, [isConnected, setG7ConnectedAt, setSteloConnectedAt]);

  const connect = useCallback(() => {
    const openAccountPage = () => {
      // Other models, such as g6, reset it to undefined, which also discards a model left from an
      // earlier visit.
      pending.current = model === 'stelo' || model === 'g7' ? model : undefined;
      openPage({
        url: IN_APP_DEXCOM_CONNECT_RELATIVE_URL,
        title: 'Connect Dexcom Account',
        shouldAuthenticate: true,
        openInModal: true,
        shouldHandleMessagesFromWebApp: true,
      });
    };
    if (model === 'stelo') explainSteloLogin(openAccountPage);
    else openAccountPage();
  }, [model, openPage]);

  return useMemo(
    () => ({
      ...link,
      isBiosensor: model === 'stelo',
      isG7: model === 'g7',
      connect,
      // Only g6 has a native onboarding screen here; for the others onboarding is the same as
      // connecting, including the Stelo notice.
      onboard() {
        if (model === 'g6') navigate('OnboardingDexcomG6', { required: false });
        else connect();
      },
    }),
    [connect, link, model, navigate],
  );
}
