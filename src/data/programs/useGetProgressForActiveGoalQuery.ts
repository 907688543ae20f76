/*
 * Loads the progress of the member's active goal and caches it under the shared goal key, fresh
 * for five minutes and dropped after thirty without use.
 */
import { useQuery } from '@tanstack/react-query';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { goalKeys } from '@/data/goals/goalKeys';
import { GetActiveProgress } from '@/data/goals/graphql/GetActiveProgress';
import { tracer } from '@/lib/instrumentation/tracer';

const STALE_AFTER_MS = 5 * 60_000;
const FORGET_AFTER_MS = 30 * 60_000;

export const getProgressForActiveGoalQuery = tracer.wrap('getProgressForActiveGoalQuery', async () => {
  const { getProgressForActiveGoal } = await graphqlRequestClient.request(GetActiveProgress);
  // Null is a valid cached answer, whereas React Query would treat undefined as an error.
  return getProgressForActiveGoal ?? null;
});

/**
 * Derived from the query itself, so it follows the GraphQL selection, with null taken out.
 */
export type ActiveGoalProgress = NonNullable<Awaited<ReturnType<typeof getProgressForActiveGoalQuery>>>;

/** How the days of the member's program went so far; null without a goal. */
export const useGetProgressForActiveGoalQuery = () =>
  useQuery({
    queryKey: goalKeys.activeProgress,
    queryFn: getProgressForActiveGoalQuery,
    staleTime: STALE_AFTER_MS,
    gcTime: FORGET_AFTER_MS,
  });
