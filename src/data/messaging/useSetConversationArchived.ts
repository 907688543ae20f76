/*
 * Archives a conversation or brings it back, then has the lists and that conversation asked for
 * anew. The write goes to `writeOrFind` together with a check that reads the archived list.
 */
import { writeOrFind } from '@/data/backend/writeOrFind';
import { ConversationFilter } from '@/data/gql/enums';

import { CONVERSATION_QUERY_KEY, CONVERSATIONS_QUERY_KEY } from './conversationKeys';
import { setConversationArchivedMutation } from './conversationMutations';
import { listConversationsQuery } from './conversationQueries';
import { useMessagingMutation } from './useMessagingMutation';

interface Change {
  conversationId: string;
  archived: boolean;
}

export const useSetConversationArchived = () =>
  useMessagingMutation(
    ({ conversationId, archived }: Change) =>
      writeOrFind(
        () => setConversationArchivedMutation(conversationId, archived),
        async () => {
          const stored = await listConversationsQuery(ConversationFilter.Archived);
          // True when the backend holds the wanted state, in both directions: for `archived`
          // false, a conversation that is not in the archived list gives false === false.
          return stored.some(({ id }) => id === conversationId) === archived;
        },
      ),
    ({ conversationId }) => [[CONVERSATIONS_QUERY_KEY], [CONVERSATION_QUERY_KEY, conversationId]],
    'Error setting conversation archived state',
  );
