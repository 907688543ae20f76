/*
 * Provides the recommendations from the query cache, as far as the feature flags allow. The flags
 * go into both the key and the request, so a changed flag leads to a list of its own, and the
 * common start of the key lets `refetchRecommendations` reach them all.
 */
import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';

import { refetchWhileFailed } from '@/data/backend/refetchWhileFailed';
import { useRefetchOnAppReturn } from '@/data/backend/useRefetchOnAppReturn';
import { logger } from '@/lib/instrumentation/logger';

import { getRecommendationsQuery, type UserRecommendation } from './getRecommendationsQuery';
import {
  useNewHabitRecommendationsEnabled,
  useNewProgramRecommendationsEnabled,
  useRecommendationsEnabled,
} from './recommendationFlags';
import { RECOMMENDATIONS_QUERY_KEY } from './refetchRecommendations';

const STALE_AFTER_MS = 5 * 60_000;
const FORGET_AFTER_MS = 30 * 60_000;
/**
 * One shared array, so that effects and memos depending on `data` don't run again on each render
 * while nothing has arrived.
 */
const NONE: UserRecommendation[] = [];

/** What the backend and the member's coach suggest, of every status. */
export function useRecommendations() {
  const enabled = useRecommendationsEnabled();
  const withNewHabits = useNewHabitRecommendationsEnabled();
  const withNewPrograms = useNewProgramRecommendationsEnabled();
  const query = useQuery({
    queryKey: [...RECOMMENDATIONS_QUERY_KEY, withNewHabits, withNewPrograms],
    queryFn: () => getRecommendationsQuery(withNewHabits, withNewPrograms),
    enabled,
    refetchInterval: refetchWhileFailed,
    staleTime: STALE_AFTER_MS,
    gcTime: FORGET_AFTER_MS,
  });
  const { error, refetch } = query;

  useRefetchOnAppReturn(refetch, enabled);
  // As an effect it logs an error once, not on each render that still carries it.
  useEffect(() => {
    if (error) logger.error('Recommendations - Error fetching recommendations', { error });
  }, [error]);
  // Where there are none nobody waits for them.
  return { ...query, isPending: enabled && query.isPending, data: query.data ?? NONE };
}
