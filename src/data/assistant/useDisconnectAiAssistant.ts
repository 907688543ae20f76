/*
 * Disconnects an assistant and, when the request fails, lets the list of connections decide
 * whether it worked after all. Success then refreshes what the app shows of it.
 */
import { useMutation } from '@tanstack/react-query';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { queryClient } from '@/data/backend/queryClient';
import { writeOrFind } from '@/data/backend/writeOrFind';
import { refetchOnboardingTasks } from '@/data/onboarding-tasks/refetchOnboardingTasks';

import { DisconnectAiAssistant } from './graphql/DisconnectAiAssistant';
import { AI_ASSISTANT_CONNECTIONS_QUERY_KEY, fetchAiAssistantConnections } from './useAiAssistantConnections';

async function isConnected(id: string): Promise<boolean> {
  const { connections } = await fetchAiAssistantConnections();
  return connections.some((connection) => connection.id === id);
}

// Nobody should hear that an assistant still sees what it does not.
const disconnect = (connectionId: string) =>
  writeOrFind(
    () => graphqlRequestClient.request(DisconnectAiAssistant, { connectionId }),
    async () => !(await isConnected(connectionId)),
  );

export const useDisconnectAiAssistant = () =>
  useMutation({
    mutationFn: disconnect,
    // Neither refresh is returned, so the mutation ends without waiting for them. With a returned
    // promise it would stay pending until they were done.
    onSuccess() {
      void queryClient.invalidateQueries({ queryKey: AI_ASSISTANT_CONNECTIONS_QUERY_KEY });
      void refetchOnboardingTasks();
    },
  });
