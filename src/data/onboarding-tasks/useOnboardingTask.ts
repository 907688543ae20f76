/*
 * Picks one task from the shared list; undefined while that is not loaded or lacks the type.
 */
import type { OnboardingTaskType } from '@/data/gql/enums';

import type { OnboardingTask } from './OnboardingTask';
import { useOnboardingTasks } from './useOnboardingTasks';

export const useOnboardingTask = (type: OnboardingTaskType): OnboardingTask | undefined =>
  useOnboardingTasks().find((task) => task.type === type);
