/*
 * Loads the adherence summary through one shared query and tells its users whether what they see
 * could be refreshed. The response is converted before it is cached, so every reader of the hook
 * gets the app's own shape. Other code calls `invalidateGLP1AdherenceSummary` to have it loaded
 * anew.
 */
import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { queryClient } from '@/data/backend/queryClient';
import { logger } from '@/lib/instrumentation/logger';
import { tracer } from '@/lib/instrumentation/tracer';

import { toAdherenceSummary } from './GLP1AdherenceSummary';
import { GetGLP1AdherenceSummary } from './graphql/GetGLP1AdherenceSummary';

export const GLP1_ADHERENCE_SUMMARY_QUERY_KEY = ['glp1AdherenceSummary'];
const STALE_AFTER_MS = 60_000;

const getGLP1AdherenceSummaryQuery = tracer.wrap('getGLP1AdherenceSummaryQuery', async () => {
  const { glp1AdherenceSummary } = await graphqlRequestClient.request(GetGLP1AdherenceSummary);
  // Throwing makes this a failed query, which leaves an earlier summary in the cache instead of
  // replacing it with nothing.
  if (!glp1AdherenceSummary) throw new Error('The backend has no adherence summary.');
  return toAdherenceSummary(glp1AdherenceSummary);
});

/**
 * Nobody waits for the refetch: `void` drops the promise on purpose.
 */
export const invalidateGLP1AdherenceSummary = (): void =>
  void queryClient.invalidateQueries({ queryKey: GLP1_ADHERENCE_SUMMARY_QUERY_KEY });

/** The member's streaks and next dose. What was loaded before stays while it cannot be refreshed. */
export function useGLP1AdherenceSummary(enabled = true) {
  const { data, error, fetchStatus, isError, isFetching, isLoading, refetch } = useQuery({
    queryKey: GLP1_ADHERENCE_SUMMARY_QUERY_KEY,
    queryFn: getGLP1AdherenceSummaryQuery,
    staleTime: STALE_AFTER_MS,
    enabled,
  });
  // Logs once for each new error and not on every render.
  useEffect(() => {
    if (error)
      logger.error('[useGLP1AdherenceSummary] Failed to refresh adherence summary', {
        error: String(error),
      });
  }, [error]);
  // Paused means that the query waits for a connection. Without data this is false, and `isError`
  // or `isLoading` tell the story.
  const isStaleCache = !!data && (isError || fetchStatus === 'paused');
  return { summary: data, isLoading, isFetching, isError, isStaleCache, refetch };
}
