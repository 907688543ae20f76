import { useEffect } from 'react';

import { OnboardingTaskInputStatus, OnboardingTaskStatus, OnboardingTaskType } from '@/data/gql/enums';
import { useOnboardingTask } from '@/data/onboarding-tasks/useOnboardingTask';
import {
  isTaskStatusChanging,
  useOnboardingTaskActions,
} from '@/data/onboarding-tasks/useOnboardingTaskActions';
import { useOnboardingTasksV2Enabled } from '@/data/onboarding-tasks/useOnboardingTasksV2Enabled';
import { runWhenIdle } from '@/lib/runWhenIdle';

const TASK = OnboardingTaskType.EnableNotifications;

/** Whoever has allowed notifications, wherever the app asked for them, has done the set-up task that asks too. */
export function NotificationsTask() {
  const { updateTaskStatus } = useOnboardingTaskActions();
  const isOn = useOnboardingTasksV2Enabled();
  const task = useOnboardingTask(TASK);
  const mustEnd = isOn && task !== undefined && task.status !== OnboardingTaskStatus.Completed;
  useEffect(() => {
    if (!mustEnd) return undefined;
    return runWhenIdle(() => {
      // The task's own screen may be saying so already.
      if (isTaskStatusChanging()) return;
      updateTaskStatus(TASK, OnboardingTaskInputStatus.Completed);
    });
  }, [mustEnd, updateTaskStatus]);
  return null;
}
