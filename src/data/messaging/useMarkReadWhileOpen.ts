import { useEffect } from 'react';

import type { Conversation } from './Conversation';
import { useMarkConversationRead } from './useMarkConversationRead';

/** Tells the backend that the member has seen what is new in the conversation before them. */
export function useMarkReadWhileOpen(
  conversation: Pick<Conversation, 'id' | 'userState'> | null | undefined,
  isOpen: boolean,
): void {
  const { mutate: markRead } = useMarkConversationRead();
  const unreadId = isOpen && conversation?.userState === 'unread' ? conversation.id : undefined;
  useEffect(() => {
    if (unreadId) markRead(unreadId);
  }, [markRead, unreadId]);
}
