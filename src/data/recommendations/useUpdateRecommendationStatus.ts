import { useMutation, useQueryClient } from '@tanstack/react-query';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import type { UpdateRecommendationStatusInput } from '@/data/gql/graphql';
import { logger } from '@/lib/instrumentation/logger';
import { tracer } from '@/lib/instrumentation/tracer';

import { UpdateRecommendationStatus } from './graphql/UpdateRecommendationStatus';
import { RECOMMENDATIONS_QUERY_KEY } from './useRecommendations';

const updateRecommendationStatusMutation = tracer.wrap(
  'updateRecommendationStatusMutation',
  async (input: UpdateRecommendationStatusInput) =>
    (await graphqlRequestClient.request(UpdateRecommendationStatus, { input })).updateRecommendationStatus,
);

/** The lists show the new status once the backend has sent it. */
export function useUpdateRecommendationStatus() {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: updateRecommendationStatusMutation,
    onSuccess: () => queryClient.invalidateQueries({ queryKey: RECOMMENDATIONS_QUERY_KEY }),
    onError: ({ message }) =>
      logger.error('Recommendations - Failed to update recommendation status', { errorType: message }),
  });
}
