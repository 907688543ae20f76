import { useMutation, useQueryClient } from '@tanstack/react-query';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { logger } from '@/lib/instrumentation/logger';
import { tracer } from '@/lib/instrumentation/tracer';

import { CreateRecommendations } from './graphql/CreateRecommendations';
import { RECOMMENDATIONS_QUERY_KEY } from './useRecommendations';

const createRecommendationsMutation = tracer.wrap(
  'createRecommendationsMutation',
  async () => (await graphqlRequestClient.request(CreateRecommendations)).createRecommendations,
);

/** Asks the backend to look for something to recommend. */
export function useCreateRecommendations() {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: () => createRecommendationsMutation(),
    onSuccess: () => {
      logger.info('Recommendations - Successfully created recommendations');
      return queryClient.invalidateQueries({ queryKey: RECOMMENDATIONS_QUERY_KEY });
    },
    onError: ({ message }) =>
      logger.error('Recommendations - Failed to create recommendations', { errorType: message }),
  });
}
