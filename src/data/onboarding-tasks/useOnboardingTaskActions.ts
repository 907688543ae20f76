import { useMutation } from '@tanstack/react-query';
import isEqual from 'fast-deep-equal';
import { useCallback } from 'react';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { queryClient } from '@/data/backend/queryClient';
import { writeOrFind } from '@/data/backend/writeOrFind';
import { OnboardingTaskInputStatus, OnboardingTaskStatus, type OnboardingTaskType } from '@/data/gql/enums';
import { successHaptic } from '@/lib/haptics';
import { logger } from '@/lib/instrumentation/logger';
import { tracer } from '@/lib/instrumentation/tracer';
import { inTurn } from '@/lib/inTurn';
import { showNotice } from '@/lib/notices';

import { findStoredTask } from './findStoredTask';
import { getOnboardingTasksQuery } from './getOnboardingTasksQuery';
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

const { Completed } = OnboardingTaskInputStatus;

/** Done, or on its way to be: the screen on which "Later" is pressed may not know of it yet. */
const isDone = (taskType: OnboardingTaskType): boolean =>
  findStoredTask(taskType)?.status === OnboardingTaskStatus.Completed ||
  queryClient.isMutating({
    mutationKey: MUTATION_KEY,
    predicate: ({ state: { variables } }) => isEqual(variables, { taskType, status: Completed }),
  }) > 0;

async function findChanged({ taskType, status }: Change) {
  const stored = await getOnboardingTasksQuery();
  const task = stored?.tasks.find(({ type }) => type === taskType);
  return task?.status === status && stored;
}

/** Marks a task as done or for later. Its screen can close at once: the list follows the backend's answer. */
export function useOnboardingTaskActions() {
  const { mutate } = useMutation({
    mutationKey: MUTATION_KEY,
    mutationFn: (change: Change) =>
      inTurn(MUTATION_KEY.join(), () =>
        writeOrFind(
          () => updateOnboardingTaskStatusMutation(change),
          () => findChanged(change),
        ),
      ),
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
    (taskType: OnboardingTaskType, status: OnboardingTaskInputStatus) => {
      if (status === Completed || !isDone(taskType)) mutate({ taskType, status });
    },
    [mutate],
  );
  return { updateTaskStatus, resetTasks: refetchOnboardingTasks };
}
