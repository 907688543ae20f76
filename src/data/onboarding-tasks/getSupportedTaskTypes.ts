import type { OnboardingTaskType } from '@/data/gql/enums';
import { hasRoute } from '@/navigation/core/hasRoute';

import { taskRoutes } from './taskRoutes';

const TYPES = Object.keys(taskRoutes) as OnboardingTaskType[];

/** The tasks that this version can show. The backend leaves out all others. */
export const getSupportedTaskTypes = (): OnboardingTaskType[] =>
  TYPES.filter((type) => {
    const route = taskRoutes[type];
    return !route || hasRoute(route);
  });
