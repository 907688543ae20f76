import { CONVERSATIONS_QUERY_KEY, UNREAD_BADGE_QUERY_KEY } from './conversationKeys';
import { markAllConversationsReadMutation } from './conversationMutations';
import { useMessagingMutation } from './useMessagingMutation';

export const useMarkAllConversationsRead = () =>
  useMessagingMutation(
    () => markAllConversationsReadMutation(),
    () => [[CONVERSATIONS_QUERY_KEY], [UNREAD_BADGE_QUERY_KEY]],
    'Error marking all conversations as read',
  );
