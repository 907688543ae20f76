import { useEffect, useRef } from 'react';

import type { ChatMessage } from '@/data/assistant/chatMessage';
import { getReplyLength } from '@/data/assistant/keepLongerReply';
import { toChatMessages } from '@/data/assistant/toChatMessages';
import { type ConversationMessage, isFromMember } from '@/data/messaging/Conversation';

interface Thread {
  conversationId: string | null;
  stored?: ConversationMessage[];
  isMemberKnown: boolean;
  isBusy: boolean;
  hasFailed: boolean;
  messages: ChatMessage[];
  loadMessages: (messages: ChatMessage[]) => void;
}

/**
 * Loads a stored conversation into the chat, and what the backend has more of later on. A reply that has just been
 * written is not replaced by its equal copy.
 */
export function useThreadMessages({
  conversationId,
  stored,
  isMemberKnown,
  isBusy,
  hasFailed,
  ...chat
}: Thread) {
  const loaded = useRef<{ id: string | null; count: number }>({ id: null, count: 0 });
  const latest = useRef(chat);
  useEffect(() => {
    latest.current = chat;
  });
  useEffect(() => {
    if (!conversationId) {
      loaded.current = { id: null, count: 0 };
      return;
    }
    const last = stored?.at(-1);
    if (!stored || !last || !isMemberKnown || isBusy) return;
    // Without an answer it has nothing that the chat lacks, and the chat may know of a log.
    if (hasFailed && isFromMember(last)) return;
    const { messages, loadMessages } = latest.current;
    const { id, count } = loaded.current;
    const isNew = id !== conversationId;
    if (!isNew && stored.length <= count) return;
    loaded.current = { id: conversationId, count: stored.length };
    const theirs = toChatMessages(stored);
    const lacksText = getReplyLength(messages) === 0 && getReplyLength(theirs) > 0;
    // A conversation that began here is in the chat already.
    if ((isNew && !messages.length) || messages.length < theirs.length || lacksText) loadMessages(theirs);
  }, [conversationId, hasFailed, isBusy, isMemberKnown, stored]);
}
