/*
 * Gives a task screen one callback that reports the completion, updates the status and leaves the
 * screen, in that order.
 */
import { useNavigation } from '@react-navigation/native';

import { OnboardingTaskInputStatus, type OnboardingTaskType } from '@/data/gql/enums';
import { trackOnboardingEvent } from '@/data/onboarding-tasks/trackOnboardingEvent';
import { useOnboardingTaskActions } from '@/data/onboarding-tasks/useOnboardingTaskActions';

/** Marks the task as done and goes back to the list. */
export function useCompleteTask(taskType: OnboardingTaskType, analyticsPrefix: string): () => void {
  const { goBack } = useNavigation();
  const { updateTaskStatus } = useOnboardingTaskActions();
  return () => {
    trackOnboardingEvent(`${analyticsPrefix} - Completed`, { taskType });
    // Nothing is awaited, so the member goes back without waiting for the update to finish.
    updateTaskStatus(taskType, OnboardingTaskInputStatus.Completed);
    goBack();
  };
}
