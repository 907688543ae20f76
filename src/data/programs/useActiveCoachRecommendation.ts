import { useCallback, useMemo } from 'react';

import { useRecommendations } from '@/data/recommendations/useRecommendations';
import { usePersistedNumber } from '@/lib/persisted-state/usePersistedNumber';

import { findCoachRecommendation } from './findCoachRecommendation';

/** What the coach recommends about the program, and whether the member has seen it. */
export function useActiveCoachRecommendation() {
  const { data: recommendations } = useRecommendations();
  const recommendation = useMemo(() => findCoachRecommendation(recommendations), [recommendations]);
  const [lastViewed, setLastViewed] = usePersistedNumber('lastViewedCoachRecommendationTimestamp');
  const updatedAt = recommendation?.updatedAt;
  const markAsViewed = useCallback(() => {
    if (updatedAt !== undefined) setLastViewed(updatedAt);
  }, [setLastViewed, updatedAt]);
  return {
    recommendation,
    hasUnseenRecommendation: updatedAt !== undefined && updatedAt > (lastViewed ?? 0),
    markAsViewed,
  };
}
