/*
 * Asks for the sensor status only when the caller runs the returned function, and narrows the
 * answer to a Dexcom link. Once that link is there, it also asks whether the Dexcom setup is
 * complete; otherwise it logs what was missing.
 */
import { useLazyQuery } from '@apollo/client/react';
import { useEffect } from 'react';

import { logger } from '@/lib/instrumentation/logger';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';

import { GetSensorStatus } from './graphql/GetSensorStatus';
import { useDexcomG6SetupCompleted } from './useDexcomG6SetupCompleted';

/** Whether the backend holds a linked Dexcom account, as of the last time that it was asked. */
export function useDexcomIsConnected() {
  const [getDexcomSensorStatus, { data, error, loading }] = useLazyQuery(GetSensorStatus, {
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
  });
  useEffect(() => {
    if (error) sendErrorReport(error, 'useDexcomIsConnected');
  }, [error]);

  // After an error any earlier answer is dropped, so the member counts as not connected.
  const status = error ? undefined : data?.sensorStatus;
  const { isConnected, vendor } = status ?? {};
  const hasData = Boolean(status);
  const isDexcomConnected = isConnected === true && vendor?.startsWith('dexcom') === true;
  // False turns off the fetch on mount, leaving the effect below to decide when to ask.
  const { getDexcomSetupCompleted } = useDexcomG6SetupCompleted(false);
  useEffect(() => {
    if (isDexcomConnected) void getDexcomSetupCompleted();
    else logger.info('[useDexcomIsConnected] Dexcom is not connected', { hasData, isConnected, vendor });
  }, [getDexcomSetupCompleted, hasData, isConnected, isDexcomConnected, vendor]);
  return { getDexcomSensorStatus, loading, isDexcomConnected };
}
