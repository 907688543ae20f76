/*
 * Compares the `updatedAt` of the active recommendations with the newest one the member has seen,
 * and sends the number of later ones to the tab.
 */
import { useCallback, useEffect } from 'react';

import { UserRecommendationStatus } from '@/data/gql/enums';
import { usePersistedNumber } from '@/lib/persisted-state/usePersistedNumber';
import { useSetUnreadCountForTab } from '@/navigation/core/useUnreadCounts';

import { useRecommendations } from './useRecommendations';

/** Counts the open recommendations that came or changed since the member last looked, on the tab of My Data. */
export function useRecommendationsNotification() {
  const { data } = useRecommendations();
  const [lastViewed, setLastViewed] = usePersistedNumber('lastViewedRecommendationTimestamp');
  const setUnreadsForTab = useSetUnreadCountForTab();

  const changes = data
    .filter(({ status }) => status === UserRecommendationStatus.Active)
    .map(({ updatedAt }) => updatedAt);
  // Before the first look everything counts. Afterwards an equal timestamp is seen: with 20
  // stored, 10, 20 and 30 give 1.
  const unreadCount = changes.filter((updatedAt) => !lastViewed || updatedAt > lastViewed).length;
  // The 0 keeps an empty list from giving minus infinity, and tells `markRecommendationsAsViewed`
  // that there is nothing to store.
  const newest = Math.max(0, ...changes);

  useEffect(() => {
    setUnreadsForTab('TrendsTab', 'recommendations', unreadCount);
  }, [setUnreadsForTab, unreadCount]);

  const markRecommendationsAsViewed = useCallback(() => {
    if (newest > 0) setLastViewed(newest);
  }, [newest, setLastViewed]);
  return { unreadCount, markRecommendationsAsViewed };
}
