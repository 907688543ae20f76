/*
 * Asks the backend for the sensor status and writes the answer into the useLibreConnection store.
 * A finished sign-in clears the remembered connection and then starts the query; a later change of
 * the skipped flag starts it again. Both share one lazy query, so a single effect can copy its
 * current result into the store, and the returned flag is worked out from the same query state.
 */
import { useLazyQuery } from '@apollo/client/react';
import { useEffect, useRef } from 'react';

import { cacheClient } from '@/data/backend/cacheClient';
import { useSession } from '@/data/session/useSession';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';

import { GetSensorStatus } from './graphql/GetSensorStatus';
import { setLibreStatusNewConnectionChecked } from './rememberedLibreConnection';
import { useLibreConnection } from './useLibreConnection';
import { useIsFreestyleLibre2Sensor } from './useMatchCurrentSensorConfiguration';

const report = (error: unknown) => sendErrorReport(error, 'useCheckLibreConnection');

/**
 * Brings what the phone knows of the member's Libre connection into line with the backend, after a sign-in and when the
 * member puts the connection off or resumes it. True while it is not known yet for a member who wears one.
 */
export function useCheckLibreConnection(): boolean {
  const isLibre2 = useIsFreestyleLibre2Sensor();
  const hasSignedIn = useSession(({ afterSignIn, loggedIn }) => loggedIn && afterSignIn);
  const loggedIn = useSession((session) => session.loggedIn);
  const { connected, skipped } = useLibreConnection();
  const [getStatus, { called, data, error, loading }] = useLazyQuery(GetSensorStatus, {
    client: cacheClient,
    fetchPolicy: 'cache-and-network',
  });
  useEffect(() => {
    if (error) report(error);
  }, [error]);

  useEffect(() => {
    if (!hasSignedIn) return;
    useLibreConnection.getState().setIsLoggedInAndAfterSignIn();
    void getStatus();
  }, [getStatus, hasSignedIn]);

  const lastSkipped = useRef(skipped);
  useEffect(() => {
    if (skipped === lastSkipped.current) return;
    // Noted before the next check, so a change passed over while signed out or connected isn't
    // taken up later. setLibreSensorAlreadyConnected sets skipped and connected together, so its
    // own change ends there.
    lastSkipped.current = skipped;
    if (!loggedIn || connected) return;
    getStatus()
      .then(() => setLibreStatusNewConnectionChecked(true))
      .catch(report);
  }, [connected, getStatus, loggedIn, skipped]);

  const status = error ? undefined : data?.sensorStatus;
  const isConnected = status?.isConnected === true;
  const mostRecentValue = status?.mostRecentValue;
  useEffect(() => {
    // Until a query has been started, what was restored from disk stays as it is.
    if (!called) return;
    const connection = useLibreConnection.getState();
    if (isConnected) connection.setLibreSensorAlreadyConnected(Boolean(mostRecentValue));
    else connection.setLibreSensorNotAlreadyConnected();
  }, [called, isConnected, mostRecentValue]);

  // A connection that the store already holds counts as known while no data has come.
  return isLibre2 && loading && !isConnected && !(data === undefined && connected);
}
