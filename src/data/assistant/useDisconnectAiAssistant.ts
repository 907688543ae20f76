import { useMutation } from '@tanstack/react-query';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { queryClient } from '@/data/backend/queryClient';
import { refetchOnboardingTasks } from '@/data/onboarding-tasks/refetchOnboardingTasks';

import { DisconnectAiAssistant } from './graphql/DisconnectAiAssistant';
import { AI_ASSISTANT_CONNECTIONS_QUERY_KEY } from './useAiAssistantConnections';

export const useDisconnectAiAssistant = () =>
  useMutation({
    mutationFn: (connectionId: string) =>
      graphqlRequestClient.request(DisconnectAiAssistant, { connectionId }),
    onSuccess() {
      void queryClient.invalidateQueries({ queryKey: AI_ASSISTANT_CONNECTIONS_QUERY_KEY });
      void refetchOnboardingTasks();
    },
  });
