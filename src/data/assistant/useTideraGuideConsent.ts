import { useCallback } from 'react';

import { getDetailedVersionInfo } from '@/data/app-update/getDetailedVersionInfo';
import { setRemoteValue } from '@/data/user/setRemoteValue';
import { useMe } from '@/data/user/useMe';
import { setLocalUserValue } from '@/data/user/userValueStore';
import { refreshUserValue, useUserValue } from '@/data/user/useUserValue';

const KEY = 'tidera_guide_consent';

interface TideraGuideConsent {
  optIn: boolean;
  /** When the member answered. */
  timestamp: string;
  /** Which version of the app had asked. */
  version?: string;
}

const NOT_GIVEN: TideraGuideConsent = { optIn: false, timestamp: new Date(0).toISOString() };

/** Whether the member has agreed to use the assistant. */
export function useTideraGuideConsent() {
  const { me, isFetched } = useMe();
  const [consent] = useUserValue(KEY, NOT_GIVEN);
  /** Rejects when the backend did not take the answer. */
  const setConsent = useCallback(async (answer: boolean, timestamp = new Date().toISOString()) => {
    const { version } = await getDetailedVersionInfo();
    const value: TideraGuideConsent = { optIn: Boolean(answer), timestamp, version };
    // Nothing may be asked on the strength of an answer that the backend has not taken.
    try {
      await setRemoteValue(KEY, value);
      setLocalUserValue(KEY, value);
    } finally {
      void refreshUserValue(KEY); // after a failure, too: only the reply may have been lost
    }
  }, []);
  return { hasConsented: consent.optIn === true, setConsent, isLoading: !isFetched || !me };
}
