import { OnboardingTaskStatus, OnboardingTaskType } from '@/data/gql/enums';

import { findStoredTask } from './findStoredTask';
import { refetchOnboardingTasks } from './refetchOnboardingTasks';

/** Asks for the set-up tasks again while the first meal is still one of them. */
export function refetchTaskOfFirstMeal(): void {
  const task = findStoredTask(OnboardingTaskType.LogFirstMeal);
  if (task && task.status !== OnboardingTaskStatus.Completed) void refetchOnboardingTasks();
}
