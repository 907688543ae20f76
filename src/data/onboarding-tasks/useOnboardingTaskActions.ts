import { useMutation } from '@tanstack/react-query';
import { useCallback } from 'react';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { queryClient } from '@/data/backend/queryClient';
import { OnboardingTaskInputStatus, type OnboardingTaskType } from '@/data/gql/enums';
import { successHaptic } from '@/lib/haptics';
import { logger } from '@/lib/instrumentation/logger';
import { tracer } from '@/lib/instrumentation/tracer';
import { showNotice } from '@/lib/notices';

import { UpdateOnboardingTaskStatus } from './graphql/UpdateOnboardingTaskStatus';
import { ONBOARDING_TASKS_QUERY_KEY, refetchOnboardingTasks } from './refetchOnboardingTasks';
import { SUPPORTED_TASK_TYPES } from './taskRoutes';

const MUTATION_KEY = [...ONBOARDING_TASKS_QUERY_KEY, 'status'];

/** Whether the change of a task is on its way to the backend. */
export const isTaskStatusChanging = (): boolean => queryClient.isMutating({ mutationKey: MUTATION_KEY }) > 0;

interface Change {
  taskType: OnboardingTaskType;
  status: OnboardingTaskInputStatus;
}

const updateOnboardingTaskStatusMutation = tracer.wrap(
  'updateOnboardingTaskStatusMutation',
  async (change: Change) => {
    const { updateOnboardingTaskStatus } = await graphqlRequestClient.request(UpdateOnboardingTaskStatus, {
      ...change,
      supportedTaskTypes: SUPPORTED_TASK_TYPES,
    });
    return updateOnboardingTaskStatus;
  },
);

/** Marks a task as done or for later. Its screen can close at once: the list follows the backend's answer. */
export function useOnboardingTaskActions() {
  const { mutate } = useMutation({
    mutationKey: MUTATION_KEY,
    mutationFn: updateOnboardingTaskStatusMutation,
    onSuccess(tasks, { status }) {
      queryClient.setQueryData(ONBOARDING_TASKS_QUERY_KEY, tasks);
      if (status === OnboardingTaskInputStatus.Completed) successHaptic();
    },
    onError(error, { status, taskType }) {
      const context = { taskType, status, error };
      logger.error('[useOnboardingTaskActions] Failed to update task status', context);
      showNotice({ type: 'error', text1: 'Your task could not be saved', text2: 'Please try again.' });
    },
    // A list asked for before may still come, and a change whose answer was lost may have been saved.
    onSettled: () => void refetchOnboardingTasks(),
  });
  const updateTaskStatus = useCallback(
    (taskType: OnboardingTaskType, status: OnboardingTaskInputStatus) => mutate({ taskType, status }),
    [mutate],
  );
  return { updateTaskStatus, resetTasks: refetchOnboardingTasks };
}
