/*
 * Shows how to connect the assistant named in the route and lets the member finish the task when
 * the connection has appeared. The connection is looked up again each time the screen gains focus,
 * and its presence both changes the body and enables the way on.
 */
import { type RouteProp, useFocusEffect, useRoute } from '@react-navigation/native';
import { useCallback } from 'react';

import { AssistantConnectBody } from '@/components/assistant/connections/AssistantConnectBody';
import { TaskScreen } from '@/components/onboarding-tasks/TaskScreen';
import { useCloseTask } from '@/components/onboarding-tasks/useCloseTask';
import { getConnectableAssistant } from '@/data/assistant/connectableAssistants';
import { useAiAssistantConnectionForConnect } from '@/data/assistant/useAiAssistantConnectionForConnect';
import { OnboardingTaskInputStatus, OnboardingTaskType } from '@/data/gql/enums';
import { useOnboardingTaskActions } from '@/data/onboarding-tasks/useOnboardingTaskActions';
import type { ConnectAiAssistantRoutes } from '@/navigation/core/routes';

/** Leads through connecting one assistant. The task can end once the connection is there. */
export function ConnectAssistant() {
  // The kind decides both the connection that is watched and the assistant that is described, so
  // the two belong together.
  const { kind } = useRoute<RouteProp<ConnectAiAssistantRoutes, 'ConnectAiAssistantConnect'>>().params;
  const close = useCloseTask();
  const { updateTaskStatus } = useOnboardingTaskActions();
  const { connection, refetch, serverUrl } = useAiAssistantConnectionForConnect(kind);
  // Catches a connection that was made while the member was elsewhere. The callback is memoised so
  // that a render alone does not fetch again.
  useFocusEffect(useCallback(() => void refetch(), [refetch]));
  const assistant = getConnectableAssistant(kind);
  // An unknown kind renders nothing. The check has to stay below the hooks, which must run on each
  // render.
  if (!assistant) return null;
  const complete = () => {
    updateTaskStatus(OnboardingTaskType.ConnectAiAssistant, OnboardingTaskInputStatus.Completed);
    close();
  };
  // Until there is a connection, onSubmit receives no handler, so complete() cannot run too early.
  return (
    <TaskScreen submitTitle="Continue" onSubmit={connection && complete}>
      <AssistantConnectBody
        assistant={assistant}
        connected={!!connection}
        serverUrl={serverUrl}
        source="onboarding"
      />
    </TaskScreen>
  );
}
