import { useQuery } from '@tanstack/react-query';

import { getOnboardingTasksQuery } from './getOnboardingTasksQuery';
import { ONBOARDING_TASKS_QUERY_KEY } from './refetchOnboardingTasks';

const AGAIN_MS = 30_000;
const STALE_AFTER_MS = 5 * 60_000;

/** The member's set-up tasks with their progress. All screens share one answer. */
export const useOnboardingTasksQuery = (enabled = true) =>
  useQuery({
    queryKey: ONBOARDING_TASKS_QUERY_KEY,
    queryFn: getOnboardingTasksQuery,
    staleTime: STALE_AFTER_MS,
    enabled,
    // Today only shows the way to them once they are known, so nobody can ask for them again by hand.
    refetchInterval: ({ state }) => state.status === 'error' && AGAIN_MS,
  });
