/*
 * Requests the current target recommendations through a traced function, and keeps just those
 * whose metric the app knows, so callers can look each metric up in the per-metric tables.
 */
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { tracer } from '@/lib/instrumentation/tracer';

import { GetTargetRecommendations } from './graphql/GetTargetRecommendations';
import { onlyKnownHabits } from './habitMetrics';

export const getTargetRecommendationsQuery = tracer.wrap('getTargetRecommendationsQuery', async () => {
  const answer = await graphqlRequestClient.request(GetTargetRecommendations);
  return onlyKnownHabits(answer.getCurrentHabitTargetRecommendations);
});
