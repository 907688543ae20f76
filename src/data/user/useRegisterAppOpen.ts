import { useEffect } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { pollForInsights } from '@/data/insights/pollForInsights';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { RegisterUserLastAppUsageDate } from './graphql/RegisterUserLastAppUsageDate';

const PAUSES_MS = [1000, 2000];
const INSIGHTS_AFTER_MS = 2000;

const registerUserLastAppUsageDate = () => graphqlRequestClient.request(RegisterUserLastAppUsageDate);

/** Tells the backend that the member is here, with two more tries. Gives the function that calls it off. */
function register(): () => void {
  let isWanted = true;
  let timer: ReturnType<typeof setTimeout>;
  async function attempt(failures: number) {
    try {
      await registerUserLastAppUsageDate();
    } catch (error) {
      if (!isWanted) return;
      const pause = PAUSES_MS[failures];
      if (pause === undefined) sendErrorReport(error, 'useRegisterAppOpen.register');
      else timer = setTimeout(() => void attempt(failures + 1), pause);
    }
  }
  void attempt(0);
  return () => {
    isWanted = false;
    clearTimeout(timer);
  };
}

/** All that one visit to the app starts. Gives the function that ends it. */
function open(): () => void {
  posthogCapture('Engagement - App opened');
  const callOff = register();
  let stopPolling: (() => void) | undefined;
  const timer = setTimeout(() => (stopPolling = pollForInsights(true)), INSIGHTS_AFTER_MS);
  return () => {
    callOff();
    clearTimeout(timer);
    stopPolling?.();
  };
}

/** Counts each visit of the signed-in member, and looks for insights that were written meanwhile. */
export function useRegisterAppOpen(): void {
  useEffect(() => {
    let close: (() => void) | undefined;
    const leave = () => {
      close?.();
      close = undefined;
    };
    const follow = (state: AppStateStatus) => {
      if (state === 'background') leave();
      if (state === 'active') close ??= open();
    };
    follow(AppState.currentState);
    const subscription = AppState.addEventListener('change', follow);
    return () => {
      leave();
      subscription.remove();
    };
  }, []);
}
