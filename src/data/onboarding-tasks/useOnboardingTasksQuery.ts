import { useQuery } from '@tanstack/react-query';

import { refetchWhileFailed } from '@/data/backend/refetchWhileFailed';

import { getOnboardingTasksQuery } from './getOnboardingTasksQuery';
import { ONBOARDING_TASKS_QUERY_KEY } from './refetchOnboardingTasks';

const STALE_AFTER_MS = 5 * 60_000;

/** The member's set-up tasks with their progress. All screens share one answer. */
export const useOnboardingTasksQuery = (enabled = true) =>
  useQuery({
    queryKey: ONBOARDING_TASKS_QUERY_KEY,
    queryFn: getOnboardingTasksQuery,
    staleTime: STALE_AFTER_MS,
    enabled,
    refetchInterval: refetchWhileFailed,
  });
