/*
 * Follows the linking of an account through four states and offers the function that starts it.
 * That function raises a flag and opens the web page; when the screen has focus again, the flag
 * lets one status request through and the attempt is counted. The effect below then turns the
 * answer into a state. Flag and count are refs, so changing them causes no render.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';

import { IN_APP_DEXCOM_CONNECT_RELATIVE_URL } from '@/constants/environment';
import { useDexcomIsConnected } from '@/data/sensors/useDexcomIsConnected';
import { logger } from '@/lib/instrumentation/logger';
import { performanceMark } from '@/lib/instrumentation/performanceHelper';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { useNavigateToWebScreen } from '@/navigation/core/useNavigateToWebScreen';

export type DexcomConnectState = 'not_connected' | 'connecting' | 'connected' | 'error';

const MARK = 'OnboardingDexcomConnectAccounts.goToAuthentication';
/** A quick answer would flicker. */
const OUTCOME_DELAY_MS = 1500;
const CHECKS_BEFORE_ERROR = 2;

/** Leads to the page on which the member links a Dexcom account, and asks the backend what came of it. */
export function useDexcomConnection() {
  const openPage = useNavigateToWebScreen();
  const { getDexcomSensorStatus, isDexcomConnected, loading } = useDexcomIsConnected();
  const [state, setState] = useState<DexcomConnectState>('not_connected');
  const hasOpenedPage = useRef(false);
  const checks = useRef(0);

  useFocusEffect(
    useCallback(() => {
      // The screen also gets focus when it first appears. Without this line that would count as an
      // attempt and measure from a mark not yet set.
      if (!hasOpenedPage.current) return;
      hasOpenedPage.current = false;
      performance.measure('Time spent on Dexcom setup screen', MARK);
      checks.current++;
      void getDexcomSensorStatus();
    }, [getDexcomSensorStatus]),
  );

  useEffect(() => {
    if (loading) {
      setState('connecting');
      return undefined;
    }
    // The comparison is strict: failed checks 1 and 2 give 'not_connected', the third gives
    // 'error'.
    const hasFailed = !isDexcomConnected && checks.current > CHECKS_BEFORE_ERROR;
    if (hasFailed) {
      posthogCapture('Dexcom setup - error');
      logger.info('[OnboardingDexcomConnectAccounts] Displaying Dexcom Error State', {
        retries: checks.current,
      });
    }
    const outcome = isDexcomConnected ? 'connected' : hasFailed ? 'error' : 'not_connected';
    const timer = setTimeout(() => setState(outcome), OUTCOME_DELAY_MS);
    // When loading starts again within the delay, this drops the waiting outcome, which would
    // otherwise replace 'connecting'.
    return () => clearTimeout(timer);
  }, [isDexcomConnected, loading]);

  const connect = () => {
    // After an error the count starts over, so the next failure is number 1 again.
    if (state === 'error') checks.current = 0;
    posthogCapture('Dexcom setup - auth opened');
    performanceMark(MARK);
    hasOpenedPage.current = true;
    openPage({
      url: IN_APP_DEXCOM_CONNECT_RELATIVE_URL,
      title: 'Connect Dexcom Account',
      shouldAuthenticate: true,
      openInModal: true,
      shouldHandleMessagesFromWebApp: true,
    });
  };
  return { state, connect };
}
