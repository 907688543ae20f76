/*
 * Asks the backend for the member's baseline status and keeps the answer in the query cache under
 * one key, so the components that use the hook share it. It counts as fresh for five minutes, and
 * its refetch is handed to the hook for app returns. A failure is logged and also stays in the
 * returned query.
 */
import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { useRefetchOnAppReturn } from '@/data/backend/useRefetchOnAppReturn';
import { logger } from '@/lib/instrumentation/logger';
import { tracer } from '@/lib/instrumentation/tracer';

import { GetBaselineStatus } from './graphql/GetBaselineStatus';

export const BASELINE_STATUS_QUERY_KEY = ['baselineStatus'];
const STALE_AFTER_MS = 5 * 60_000;
const FORGET_AFTER_MS = 30 * 60_000;

export const getBaselineStatusQuery = tracer.wrap('getBaselineStatusQuery', async () => {
  const { getBaselineStatus } = await graphqlRequestClient.request(GetBaselineStatus);
  // React Query takes undefined for a failed query, so a missing status becomes null.
  return getBaselineStatus ?? null;
});

/** How far the member is with what comes before the first advice. */
export function useBaselineStatus() {
  const query = useQuery({
    queryKey: BASELINE_STATUS_QUERY_KEY,
    queryFn: getBaselineStatusQuery,
    staleTime: STALE_AFTER_MS,
    gcTime: FORGET_AFTER_MS,
  });
  const { error, refetch } = query;
  useRefetchOnAppReturn(refetch);
  // In an effect, one error is logged once and not at each render.
  useEffect(() => {
    if (error) logger.error('Baseline Status - Error fetching baseline status', { error });
  }, [error]);
  return query;
}
