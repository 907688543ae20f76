/*
 * Sends a part of the member's demographics and puts the stored answer into the query cache, so
 * that screens need not wait for a new reading. The hook hands writeOrFind both the write and a
 * check by reading, within one turn named `demographics`. Afterwards the cached demographics and
 * the habit recommendations are invalidated.
 */
import { useMutation } from '@tanstack/react-query';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { queryClient } from '@/data/backend/queryClient';
import { writeOrFind } from '@/data/backend/writeOrFind';
import { isAsSent } from '@/data/foodItems/isAsSent';
import type { DemographicsParam } from '@/data/gql/graphql';
import { invalidateHabitRecommendations } from '@/data/habit-targets/cachedHabits';
import { logger } from '@/lib/instrumentation/logger';
import { tracer } from '@/lib/instrumentation/tracer';
import { inTurn } from '@/lib/inTurn';

import { getDemographicsQuery } from './getDemographicsQuery';
import { UpdateUserDemographics } from './graphql/UpdateUserDemographics';
import { DEMOGRAPHICS_QUERY_KEY } from './useGetDemographicsQuery';

export const setDemographicsMutation = tracer.wrap(
  'setDemographicsMutation',
  async (input: DemographicsParam) => {
    const { setDemographics } = await graphqlRequestClient.request(UpdateUserDemographics, { input });
    return setDemographics;
  },
);

/**
 * Gives the stored record when it agrees with what was sent, and otherwise a falsy value, which
 * onSuccess does not write into the cache.
 */
const findStored = async (input: DemographicsParam) => {
  const stored = await getDemographicsQuery();
  return stored && isAsSent(stored, input) && stored;
};

/** Stores what is given of the member's demographics. What a habit should reach depends on them. */
export const useSetDemographicsMutation = () =>
  useMutation({
    mutationFn: (input: DemographicsParam) =>
      inTurn('demographics', () =>
        writeOrFind(
          () => setDemographicsMutation(input),
          () => findStored(input),
        ),
      ),
    onSuccess(stored) {
      // A question opened right away begins with these answers: with the ones before, it would send those back.
      if (stored) queryClient.setQueryData(DEMOGRAPHICS_QUERY_KEY, stored);
    },
    // Runs after onSuccess, and after a failure too. The new reading is not awaited, so the
    // mutation ends without it.
    onSettled() {
      void queryClient.invalidateQueries({ queryKey: DEMOGRAPHICS_QUERY_KEY });
      invalidateHabitRecommendations();
    },
    onError: (error) => logger.error('Failed to update demographics', { error }),
  });
