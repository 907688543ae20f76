/*
 * Loads the figures once a member is signed in, which is why the query is a lazy one started from
 * an effect. Errors are reported from an effect too, once for each new error and not at each
 * render.
 */
import { useLazyQuery } from '@apollo/client/react';
import { useEffect } from 'react';

import { useSession } from '@/data/session/useSession';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';

import { VanityMetrics } from './graphql/VanityMetrics';

/** The day on which the member joined, and how many logs they have written. */
export function useVanityMetrics() {
  const loggedIn = useSession((session) => session.loggedIn);
  const [load, { data, error, loading }] = useLazyQuery(VanityMetrics, { fetchPolicy: 'cache-first' });
  useEffect(() => {
    if (loggedIn) void load();
  }, [load, loggedIn]);
  useEffect(() => {
    if (error) sendErrorReport(error, 'useVanityMetrics');
  }, [error]);
  // Data from an earlier load may still be held after a sign-out, so it is withheld then.
  const metrics = loggedIn ? data?.vanityMetrics : undefined;
  return { loading, joinDate: metrics?.joinDate, logCount: metrics?.logCount };
}
