import { useState } from 'react';

import { HEALTH_PROFILE_STALE_AFTER_MS, useHealthProfileValuesQuery } from './useHealthProfileValuesQuery';

/**
 * What a form begins with. Answers kept from an earlier day may have changed elsewhere, and the form would write over
 * that: it waits for the newest, unless they fail to come. What comes later does not change what the member enters.
 */
export function useStoredHealthProfile() {
  const { data, dataUpdatedAt, failureCount, isFetching, refetch } = useHealthProfileValuesQuery();
  const [openedAt] = useState(Date.now);
  const isRecent = dataUpdatedAt > openedAt - HEALTH_PROFILE_STALE_AFTER_MS;
  const isAwaited = isFetching && failureCount === 0;
  const newest = isRecent || !isAwaited ? data : undefined;
  const [first, setFirst] = useState(newest);
  if (newest && !first) setFirst(newest);
  return { profile: first ?? newest, isLoading: isFetching, refetch };
}
