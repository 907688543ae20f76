import { CONVERSATION_QUERY_KEY, CONVERSATIONS_QUERY_KEY } from './conversationKeys';
import { setConversationArchivedMutation } from './conversationMutations';
import { useMessagingMutation } from './useMessagingMutation';

interface Change {
  conversationId: string;
  archived: boolean;
}

export const useSetConversationArchived = () =>
  useMessagingMutation(
    ({ conversationId, archived }: Change) => setConversationArchivedMutation(conversationId, archived),
    ({ conversationId }) => [[CONVERSATIONS_QUERY_KEY], [CONVERSATION_QUERY_KEY, conversationId]],
    'Error setting conversation archived state',
  );
