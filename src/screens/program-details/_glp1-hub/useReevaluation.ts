import { useCallback, useEffect, useState } from 'react';

import { invalidateGLP1AdherenceSummary } from '@/data/glp1/useGLP1AdherenceSummary';
import { invalidateGLP1TodaySummary, useGLP1TodaySummary } from '@/data/glp1/useGLP1TodaySummary';

/** Loads anew what the backend makes of the member's logs. */
export function refreshSummaries() {
  invalidateGLP1TodaySummary();
  invalidateGLP1AdherenceSummary();
}

/** The day's summary is made anew from what the member has just logged. */
export function useReevaluation() {
  const { isFetching } = useGLP1TodaySummary();
  const [isReevaluating, setIsReevaluating] = useState(false);
  const start = useCallback(() => {
    refreshSummaries();
    setIsReevaluating(true);
  }, []);
  useEffect(() => {
    if (!isFetching) setIsReevaluating(false);
  }, [isFetching]);
  // Without a network nothing is fetched, and nothing to wait for.
  return { isReevaluating: isReevaluating && isFetching, start };
}
