/*
 * Marks the shared task list as stale, so that mounted queries load it again.
 */
import { queryClient } from '@/data/backend/queryClient';

export const ONBOARDING_TASKS_QUERY_KEY = ['onboardingTasks'];

export const refetchOnboardingTasks = (): Promise<void> =>
  queryClient.invalidateQueries({ queryKey: ONBOARDING_TASKS_QUERY_KEY });
