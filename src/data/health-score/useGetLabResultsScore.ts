/*
 * Fetches the score of a lab visit as a cached query, shared by whoever asks for the same visit.
 * Nothing is requested on its own while the feature flag is off or the visit is null.
 */
import { useQuery } from '@tanstack/react-query';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { GetLabResultsScore } from '@/data/labs/graphql/GetLabResultsScore';
import { labQueryOptions } from '@/data/labs/labQueryOptions';
import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';
import { tracer } from '@/lib/instrumentation/tracer';

const getLabResultsScore = tracer.wrap(
  'getLabResultsScore',
  async (visitId?: string) =>
    (await graphqlRequestClient.request(GetLabResultsScore, { visitId })).getLabResultsScore,
);

/**
 * Compared with true, so that a flag without a value yet counts as off.
 */
export const useHealthScoreEnabled = () => useFeatureFlag('mobile_health_score_internal_20251105') === true;

/** The score of a visit; of the latest when none is given, and of none for null. */
export function useGetLabResultsScore(visitId?: string | null) {
  const isEnabled = useHealthScoreEnabled();
  return useQuery({
    ...labQueryOptions(
      ['labResultsScore', visitId ?? 'latest'],
      () => getLabResultsScore(visitId ?? undefined),
      { hook: 'useGetLabResultsScore', what: 'lab results score' },
    ),
    enabled: isEnabled && visitId !== null,
  });
}

/**
 * Passes undefined rather than null, since null would switch the query off.
 */
export const useGetLatestLabResultsScore = () => useGetLabResultsScore();
