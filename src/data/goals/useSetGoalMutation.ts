/*
 * Offers the mutation that sets the goal and brings the screens up to date afterwards. Goals and
 * check-ins are loaded again whatever the outcome.
 */
import { useMutation } from '@tanstack/react-query';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { queryClient } from '@/data/backend/queryClient';
import { refetchCheckInsData } from '@/data/check-ins/refetchCheckInsData';
import type { GoalInput } from '@/data/gql/graphql';
import { logger } from '@/lib/instrumentation/logger';
import { tracer } from '@/lib/instrumentation/tracer';

import { goalKeys } from './goalKeys';
import { SetGoal } from './graphql/SetGoal';

const setGoalMutation = tracer.wrap('setGoalMutation', async ({ type, targetValue }: GoalInput) => {
  // Only these two fields are sent, whatever else the caller's input holds.
  const answer = await graphqlRequestClient.request(SetGoal, { input: { type, targetValue } });
  return answer.setGoal;
});

/** Sets the goal of the member's program. A program without one has no type. */
export const useSetGoalMutation = () =>
  useMutation({
    mutationFn: setGoalMutation,
    // Runs after a failure too, since a goal may have been set although its answer was lost.
    onSettled: () => {
      void queryClient.invalidateQueries({ queryKey: goalKeys.all });
      refetchCheckInsData();
    },
    onError: (error) => logger.error('Failed to set goal', { error }),
  });
