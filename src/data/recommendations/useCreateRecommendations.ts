/*
 * Lets a screen trigger the creation of recommendations, and then refreshes the lists that are
 * cached under the shared key.
 */
import { useMutation } from '@tanstack/react-query';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { logger } from '@/lib/instrumentation/logger';
import { tracer } from '@/lib/instrumentation/tracer';

import { CreateRecommendations } from './graphql/CreateRecommendations';
import { refetchRecommendations } from './refetchRecommendations';

const createRecommendationsMutation = tracer.wrap(
  'createRecommendationsMutation',
  async () => (await graphqlRequestClient.request(CreateRecommendations)).createRecommendations,
);

/** Asks the backend to look for something to recommend. */
export const useCreateRecommendations = () =>
  useMutation({
    mutationFn: () => createRecommendationsMutation(),
    onSuccess: () => {
      logger.info('Recommendations - Successfully created recommendations');
      // The promise is returned, so the mutation stays pending until the active lists have been
      // fetched again.
      return refetchRecommendations();
    },
    // Only logs; the caller still sees the failure in the state of the mutation.
    onError: ({ message }) =>
      logger.error('Recommendations - Failed to create recommendations', { errorType: message }),
  });
