/*
 * Fetches the recommendations of the types that the caller can show, in a traced request, and
 * derives the type of a single one from the generated query result.
 */
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { RecommendationType } from '@/data/gql/enums';
import type { GetRecommendationsQuery } from '@/data/gql/graphql';
import { tracer } from '@/lib/instrumentation/tracer';

import { GetRecommendations } from './graphql/GetRecommendations';

export type UserRecommendation = GetRecommendationsQuery['getRecommendations'][number];

export const getRecommendationsQuery = tracer.wrap(
  'getRecommendationsQuery',
  async (withNewHabits: boolean, withNewPrograms: boolean) => {
    const supportedTypes: string[] = [
      RecommendationType.AdjustHabit,
      RecommendationType.LearnMore,
      RecommendationType.RetestLabs,
    ];
    // Three types are requested regardless; with new habits but no new programs the list holds
    // four.
    if (withNewHabits) supportedTypes.push(RecommendationType.NewHabit);
    if (withNewPrograms) supportedTypes.push(RecommendationType.NewProgram);
    return (await graphqlRequestClient.request(GetRecommendations, { supportedTypes })).getRecommendations;
  },
);
