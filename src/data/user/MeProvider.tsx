/*
 * Asks the backend for the member while the session is logged in, and passes the answer, the
 * latest failure and the means to ask again down through MeContext. The session gates both the
 * request and the value, so a cached member never shows after signing out. Effects start the work
 * that waits for a known member and report failures.
 */
import { type ReactNode, useCallback, useEffect, useMemo, useState } from 'react';

import { noteSensorData } from '@/data/sensors/noteSensorData';
import { useSession } from '@/data/session/useSession';
import {
  PERFORMANCE_MARK,
  PERFORMANCE_MEASUREMENT,
  performanceMeasure,
} from '@/lib/instrumentation/performanceHelper';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';

import { useGetMe } from './useGetMe';
import { MeContext } from './useMe';

/** Offers the signed-in member to every screen. While signed out there is none, whatever the cache still holds. */
export function MeProvider({ children }: { children: ReactNode }) {
  const loggedIn = useSession((session) => session.loggedIn);
  const { data, error, isFetched, refetch } = useGetMe(loggedIn);
  const [backendError, setBackendError] = useState<Error | null>(null);
  const me = (loggedIn && data?.me) || null;

  // A boolean, not the member itself, so that a refetched member does not start the effect below
  // again.
  const isKnown = me !== null;
  useEffect(() => {
    if (!isKnown) return;
    performanceMeasure(PERFORMANCE_MEASUREMENT.ME, PERFORMANCE_MARK.START);
    noteSensorData().catch((reason: unknown) => sendErrorReport(reason, 'MeProvider'));
  }, [isKnown]);

  useEffect(() => {
    if (!loggedIn) setBackendError(null); // it was about the member before
  }, [loggedIn]);

  // The failure is copied into state, so that clearBackendError can dismiss it while the query
  // still holds it.
  useEffect(() => {
    if (!error) return;
    setBackendError(error);
    sendErrorReport(error, 'MeProvider');
  }, [error]);

  const clearBackendError = useCallback(() => setBackendError(null), []);
  const refetchMe = useCallback(() => refetch(), [refetch]);
  // The object stays the same until one of its parts changes, which spares the readers of the
  // context a needless render.
  const value = useMemo(
    () => ({ me, backendError, clearBackendError, refetchMe, isFetched }),
    [me, backendError, clearBackendError, refetchMe, isFetched],
  );
  return <MeContext value={value}>{children}</MeContext>;
}
