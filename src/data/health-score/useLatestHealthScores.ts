/*
 * Loads in two steps: the latest score and the visits come first, and from them follows the id
 * whose score is fetched next.
 */
import { useGetAllVisitsWithResultsAvailable } from '@/data/labs/useGetAllVisitsWithResultsAvailable';

import { calculatePreviousVisitId } from './calculatePreviousVisitId';
import { useGetLabResultsScore, useGetLatestLabResultsScore } from './useGetLabResultsScore';

/** The score of the latest visit and, for comparison, that of the visit before. */
export function useLatestHealthScores() {
  const latest = useGetLatestLabResultsScore();
  const visits = useGetAllVisitsWithResultsAvailable();
  const { visitTimestamp, visitId } = latest.data ?? {};
  // Null until the latest score has arrived, which holds the next query back.
  const previousId = calculatePreviousVisitId(visits.data, visitTimestamp, visitId);
  const previous = useGetLabResultsScore(previousId);
  return {
    currentScore: latest.data,
    previousScore: previousId ? previous.data : null,
    isLoading: latest.isLoading,
    isLoadingError: latest.isLoadingError,
    // `refetch` runs even a disabled query, so the previous one joins in just when there is an id.
    refetch: () =>
      Promise.all([latest.refetch(), visits.refetch(), ...(previousId ? [previous.refetch()] : [])]),
  };
}
