/*
 * Saves answers of the health profile and keeps the cached profile in step with them. Each save
 * goes through `inTurn` under one name, and `writeOrFind` gets both the write and a lookup of what
 * is stored. The profile that comes back goes into the cache at once, and the query is then marked
 * stale so that it is read again.
 */
import { useMutation } from '@tanstack/react-query';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { queryClient } from '@/data/backend/queryClient';
import { writeOrFind } from '@/data/backend/writeOrFind';
import { isAsSent } from '@/data/foodItems/isAsSent';
import type { UpdateHealthHistoryGoalsProfileInput } from '@/data/gql/graphql';
import { logger } from '@/lib/instrumentation/logger';
import { tracer } from '@/lib/instrumentation/tracer';
import { inTurn } from '@/lib/inTurn';

import { GetHealthProfileValues } from './graphql/GetHealthProfileValues';
import { UpdateHealthHistoryGoalsProfile } from './graphql/UpdateHealthHistoryGoalsProfile';
import { HEALTH_PROFILE_QUERY_KEY, readHealthProfile } from './useHealthProfileValuesQuery';

const setHealthProfileValuesMutation = tracer.wrap(
  'setHealthProfileValuesMutation',
  async (input: UpdateHealthHistoryGoalsProfileInput) => {
    // Without a key there is nothing to store, so no mutation is sent. A null that reaches
    // `onSuccess` leaves the cache as it is.
    if (!Object.keys(input).length) return null;
    const reply = await graphqlRequestClient.request(UpdateHealthHistoryGoalsProfile, { input });
    return reply.updateHealthHistoryGoalsProfile;
  },
);

/**
 * Gives the stored profile if `isAsSent` accepts it for this input, otherwise something falsy.
 */
async function findStored(input: UpdateHealthHistoryGoalsProfileInput) {
  const { healthHistoryGoalsProfile: stored } = await graphqlRequestClient.request(GetHealthProfileValues);
  return stored && isAsSent(stored, input) && stored;
}

/** Stores the given answers. Those that are left out stay as they are. */
export const useSetHealthProfileValuesMutation = () =>
  useMutation({
    mutationFn: (input: UpdateHealthHistoryGoalsProfileInput) =>
      inTurn('health profile', () =>
        writeOrFind(
          () => setHealthProfileValuesMutation(input),
          () => findStored(input),
        ),
      ),
    onSuccess(stored) {
      // A question opened right away begins with these answers: with the ones before, it would send those back.
      if (stored) queryClient.setQueryData(HEALTH_PROFILE_QUERY_KEY, readHealthProfile(stored));
    },
    // Also after a failure, as the cache may then differ from what is stored. `void` keeps the
    // mutation from waiting for the new read.
    onSettled: () => void queryClient.invalidateQueries({ queryKey: HEALTH_PROFILE_QUERY_KEY }),
    onError: (error) => logger.error('Failed to update health profile values', { error }),
  });
