/*
 * Writes a new status for a recommendation and then refreshes the lists. The write goes to
 * `writeOrFind` together with a lookup that tells whether the backend already has the wanted
 * status.
 */
import { useMutation } from '@tanstack/react-query';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { writeOrFind } from '@/data/backend/writeOrFind';
import type { UpdateRecommendationStatusInput } from '@/data/gql/graphql';
import { logger } from '@/lib/instrumentation/logger';
import { tracer } from '@/lib/instrumentation/tracer';

import { getRecommendationsQuery } from './getRecommendationsQuery';
import { UpdateRecommendationStatus } from './graphql/UpdateRecommendationStatus';
import { refetchRecommendations } from './refetchRecommendations';

const updateRecommendationStatusMutation = tracer.wrap(
  'updateRecommendationStatusMutation',
  async (input: UpdateRecommendationStatusInput) =>
    (await graphqlRequestClient.request(UpdateRecommendationStatus, { input })).updateRecommendationStatus,
);

/** The lists show the new status once the backend has sent it. */
export const useUpdateRecommendationStatus = () =>
  useMutation({
    // The lookup asks with both flags on, so that a new habit or program is found whatever the
    // member's flags are. It needs the same `id` and the same status; the `id` alone would also
    // match an unchanged recommendation.
    mutationFn: (input: UpdateRecommendationStatusInput) =>
      writeOrFind(
        () => updateRecommendationStatusMutation(input),
        async () =>
          (await getRecommendationsQuery(true, true)).some(
            ({ id, status }) => id === input.id && status === input.status,
          ),
      ),
    // Also after a failure, so that the lists show what the backend really holds.
    onSettled: () => refetchRecommendations(),
    onError: ({ message }) =>
      logger.error('Recommendations - Failed to update recommendation status', { errorType: message }),
  });
