/*
 * Marks one conversation read and, whether that worked or not, has the lists, that conversation
 * and the unread badge asked for anew.
 */
import { CONVERSATION_QUERY_KEY, CONVERSATIONS_QUERY_KEY, UNREAD_BADGE_QUERY_KEY } from './conversationKeys';
import { markConversationReadMutation } from './conversationMutations';
import { useMessagingMutation } from './useMessagingMutation';

export const useMarkConversationRead = () =>
  useMessagingMutation(
    markConversationReadMutation,
    (conversationId) => [
      [CONVERSATIONS_QUERY_KEY],
      [CONVERSATION_QUERY_KEY, conversationId],
      [UNREAD_BADGE_QUERY_KEY],
    ],
    'Error marking conversation as read',
  );
