import { useMutation } from '@tanstack/react-query';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { mayHaveWorked } from '@/data/backend/mayHaveWorked';
import { queryClient } from '@/data/backend/queryClient';
import { refetchOnboardingTasks } from '@/data/onboarding-tasks/refetchOnboardingTasks';

import { DisconnectAiAssistant } from './graphql/DisconnectAiAssistant';
import { AI_ASSISTANT_CONNECTIONS_QUERY_KEY, fetchAiAssistantConnections } from './useAiAssistantConnections';

async function isConnected(id: string): Promise<boolean> {
  const { connections } = await fetchAiAssistantConnections();
  return connections.some((connection) => connection.id === id);
}

async function disconnect(connectionId: string): Promise<void> {
  try {
    await graphqlRequestClient.request(DisconnectAiAssistant, { connectionId });
  } catch (error) {
    // Perhaps only the answer was lost, and nobody should hear that an assistant still sees what it does not.
    if (!mayHaveWorked(error) || (await isConnected(connectionId).catch(() => true))) throw error;
  }
}

export const useDisconnectAiAssistant = () =>
  useMutation({
    mutationFn: disconnect,
    onSuccess() {
      void queryClient.invalidateQueries({ queryKey: AI_ASSISTANT_CONNECTIONS_QUERY_KEY });
      void refetchOnboardingTasks();
    },
  });
