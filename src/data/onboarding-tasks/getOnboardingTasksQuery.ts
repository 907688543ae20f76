import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { tracer } from '@/lib/instrumentation/tracer';

import { GetOnboardingTasks } from './graphql/GetOnboardingTasks';
import { SUPPORTED_TASK_TYPES } from './taskRoutes';

/** The member's set-up tasks, in the order in which the backend wants them shown. */
export const getOnboardingTasksQuery = tracer.wrap('getOnboardingTasksQuery', async () => {
  const { onboardingTasks } = await graphqlRequestClient.request(GetOnboardingTasks, {
    supportedTaskTypes: SUPPORTED_TASK_TYPES,
  });
  return onboardingTasks;
});
