import { useEffect, useRef, useState } from 'react';

import { useDebounce } from '@/lib/hooks/useDebounce';
import { useDoOnAppForegrounded } from '@/lib/hooks/useDoOnAppForegrounded';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { readNetworkState, watchNetworkState } from '@/platform/network';

const SETTLED_MS = 1000;
/** Phones tell of an old state for a moment after the return to the app. */
const GUARD_MS = 1500;

/** Whether the phone counts as online. It does until the internet has been out of reach for a second. */
export function useIsConnectedToInternet(): boolean {
  const [isConnected, setIsConnected] = useState(true);
  const [isReachable, setIsReachable] = useState<boolean | null>(null);
  const settled = useDebounce(isReachable, SETTLED_MS);
  const isGuarded = useRef(false);

  useEffect(() => watchNetworkState((state) => setIsReachable(state.isInternetReachable)), []);
  useEffect(() => {
    if (settled !== null && !isGuarded.current) setIsConnected(settled);
  }, [settled]);

  useDoOnAppForegrounded(() => {
    setIsConnected(true);
    isGuarded.current = true;
    readNetworkState()
      .then(({ isInternetReachable }) => {
        if (isInternetReachable !== null) setIsConnected(isInternetReachable);
      })
      .catch((error: unknown) => sendErrorReport(error, 'useIsConnectedToInternet'))
      .finally(() => setTimeout(() => (isGuarded.current = false), GUARD_MS));
  });
  return isConnected;
}
