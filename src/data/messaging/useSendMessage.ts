/*
 * Sends a message and then, also after a failure, has the lists, its conversation and the unread
 * badge asked for anew. With `mutateAsync` a failure rejects, so the caller can still check
 * whether the message arrived.
 */
import { CONVERSATION_QUERY_KEY, CONVERSATIONS_QUERY_KEY, UNREAD_BADGE_QUERY_KEY } from './conversationKeys';
import { sendMessageMutation } from './conversationMutations';
import { useMessagingMutation } from './useMessagingMutation';

interface NewMessage {
  conversationId: string;
  body: string;
}

export const useSendMessage = () =>
  useMessagingMutation(
    ({ conversationId, body }: NewMessage) => sendMessageMutation(conversationId, body),
    ({ conversationId }) => [
      [CONVERSATIONS_QUERY_KEY],
      [CONVERSATION_QUERY_KEY, conversationId],
      [UNREAD_BADGE_QUERY_KEY],
    ],
    'Error sending message',
  );
