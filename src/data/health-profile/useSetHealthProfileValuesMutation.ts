import { useMutation } from '@tanstack/react-query';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { queryClient } from '@/data/backend/queryClient';
import type { UpdateHealthHistoryGoalsProfileInput } from '@/data/gql/graphql';
import { logger } from '@/lib/instrumentation/logger';
import { tracer } from '@/lib/instrumentation/tracer';

import { UpdateHealthHistoryGoalsProfile } from './graphql/UpdateHealthHistoryGoalsProfile';
import { HEALTH_PROFILE_QUERY_KEY } from './useHealthProfileValuesQuery';

const setHealthProfileValuesMutation = tracer.wrap(
  'setHealthProfileValuesMutation',
  async (input: UpdateHealthHistoryGoalsProfileInput): Promise<true> => {
    if (Object.keys(input).length)
      await graphqlRequestClient.request(UpdateHealthHistoryGoalsProfile, { input });
    return true;
  },
);

/** Stores the given answers. Those that are left out stay as they are. */
export const useSetHealthProfileValuesMutation = () =>
  useMutation({
    mutationFn: setHealthProfileValuesMutation,
    onSuccess: () => void queryClient.invalidateQueries({ queryKey: HEALTH_PROFILE_QUERY_KEY }),
    onError: (error) => logger.error('Failed to update health profile values', { error }),
  });
