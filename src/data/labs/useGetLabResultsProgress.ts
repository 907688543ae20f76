/*
 * Fetches how far the results of a visit have come in. Callers that require fresh data have a
 * query key of their own, ending in 'fresh', with a stale time of 0 and a refetch at each mount;
 * the others share the 'cached' entry and the usual lab times.
 */
import { useQuery } from '@tanstack/react-query';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { tracer } from '@/lib/instrumentation/tracer';

import { GetLabResultsProgress } from './graphql/GetLabResultsProgress';
import { LAB_QUERY_TIMES, labQueryOptions } from './labQueryOptions';

const getLabResultsProgress = tracer.wrap(
  'getLabResultsProgress',
  async (visitId?: string) =>
    (await graphqlRequestClient.request(GetLabResultsProgress, { visitId })).getLabResultsProgress,
);

interface Options {
  /**
   * While false, nothing is fetched by itself; useLabsModal holds the query back this way until
   * its prompt is about new results.
   */
  enabled?: boolean;
  /** Asks anew at each mount, past what was kept. */
  requireFresh?: boolean;
}

/** How many markers of a visit have arrived; without one, of the latest. */
export const useGetLabResultsProgress = (
  visitId?: string,
  { enabled = true, requireFresh = false }: Options = {},
) =>
  useQuery({
    ...labQueryOptions(
      ['labResultsProgress', visitId ?? 'latest', requireFresh ? 'fresh' : 'cached'],
      () => getLabResultsProgress(visitId),
      { hook: 'useGetLabResultsProgress', what: 'lab results progress' },
    ),
    enabled,
    staleTime: requireFresh ? 0 : LAB_QUERY_TIMES.staleTime,
    refetchOnMount: requireFresh ? 'always' : true,
  });
