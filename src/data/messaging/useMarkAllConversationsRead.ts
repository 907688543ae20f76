/*
 * Marks every conversation read, then has the lists and the unread badge asked for anew. The
 * second function given to `writeOrFind` looks up the outcome: it answers true once the backend
 * lists no unread conversation.
 */
import { writeOrFind } from '@/data/backend/writeOrFind';
import { ConversationFilter } from '@/data/gql/enums';

import { CONVERSATIONS_QUERY_KEY, UNREAD_BADGE_QUERY_KEY } from './conversationKeys';
import { markAllConversationsReadMutation } from './conversationMutations';
import { listConversationsQuery } from './conversationQueries';
import { useMessagingMutation } from './useMessagingMutation';

export const useMarkAllConversationsRead = () =>
  useMessagingMutation(
    () =>
      writeOrFind(
        markAllConversationsReadMutation,
        async () => !(await listConversationsQuery(ConversationFilter.Unread)).length,
      ),
    () => [[CONVERSATIONS_QUERY_KEY], [UNREAD_BADGE_QUERY_KEY]],
    'Error marking all conversations as read',
  );
