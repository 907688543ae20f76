import { queryClient } from '@/data/backend/queryClient';
import type { OnboardingTaskType } from '@/data/gql/enums';

import type { getOnboardingTasksQuery } from './getOnboardingTasksQuery';
import { ONBOARDING_TASKS_QUERY_KEY } from './refetchOnboardingTasks';

/** The task as the backend last told it. */
export const findStoredTask = (taskType: OnboardingTaskType) =>
  queryClient
    .getQueryData<Awaited<ReturnType<typeof getOnboardingTasksQuery>>>(ONBOARDING_TASKS_QUERY_KEY)
    ?.tasks.find(({ type }) => type === taskType);
