import type { OnboardingTask } from './OnboardingTask';
import { useOnboardingTasksQuery } from './useOnboardingTasksQuery';

const NONE: readonly OnboardingTask[] = [];

/** The member's set-up tasks, in the order in which they are shown. */
export const useOnboardingTasks = (enabled = true): readonly OnboardingTask[] =>
  useOnboardingTasksQuery(enabled).data?.tasks ?? NONE;
