import { OnboardingTaskStatus, OnboardingTaskType } from '@/data/gql/enums';

import { useAreSetupTasksUnknown } from './useAreSetupTasksUnknown';
import { useOnboardingTasks } from './useOnboardingTasks';
import { useOnboardingTasksV2Enabled } from './useOnboardingTasksV2Enabled';

const DONE: unknown[] = [OnboardingTaskStatus.Completed, OnboardingTaskStatus.Skipped];

/** How many set-up tasks the member has left. Null for members without such tasks, undefined while that is not known. */
export function useOpenSetupTaskCount(): number | null | undefined {
  const isUndecided = useAreSetupTasksUnknown();
  const isEnabled = useOnboardingTasksV2Enabled();
  const tasks = useOnboardingTasks(isEnabled);
  if (isUndecided) return undefined;
  if (!isEnabled) return null;
  return tasks.filter(
    ({ type, status }) => type !== OnboardingTaskType.OnboardingComplete && !DONE.includes(status),
  ).length;
}
