/*
 * Joins the live chat with its stored conversation under one conversation id. The id starts as the
 * given one, or is set once a new chat has been created, and it then selects what useConversation
 * reads. Stored messages enter the live list only through loadMessages, which useThreadMessages
 * calls, so the returned messages have a single source. The launch context and the opening text go
 * the other way, into the live chat.
 */
import { useEffect, useRef, useState } from 'react';

import type { AssistantScreenContext } from '@/data/assistant/AssistantScreenContext';
import { getTextOfMessage } from '@/data/assistant/chatMessage';
import { useAssistantContext } from '@/data/assistant/useAssistantStore';
import { useConversationalModalState } from '@/data/assistant/useConversationalModalState';
import { useSyncAfterToolMutations } from '@/data/assistant/useSyncAfterToolMutations';
import { useConversation } from '@/data/messaging/useConversation';
import { useMarkReadWhileOpen } from '@/data/messaging/useMarkReadWhileOpen';
import { useMe } from '@/data/user/useMe';

import { useThreadMessages } from './useThreadMessages';

interface Options {
  /** The stored conversation to go on with. */
  givenId: string | null;
  isVisible: boolean;
  launchContext?: AssistantScreenContext | null;
  model: string | null;
  onConversationCreated?: (conversationId: string) => void;
}

/**
 * What a chat was opened about goes with its first question, and with the others until the member has gone on to
 * another screen.
 */
function useLaunchContext(launchContext?: AssistantScreenContext | null) {
  const { screen, id } = useAssistantContext() ?? {};
  // Without a context this becomes "undefined undefined", which still compares equal to itself.
  const place = `${screen} ${id}`;
  const [askedFrom, setAskedFrom] = useState<string>();
  // Undefined until a conversation has been created, and so far the context goes along from
  // wherever the member is. Afterwards it depends on the place, so coming back to the first screen
  // brings the context back.
  const isStillThere = askedFrom === undefined || askedFrom === place;
  return {
    screenContext: (isStillThere && launchContext) || undefined,
    holdPlace: () => setAskedFrom(place),
  };
}

/** What a chat says, together with what is stored of it: from here, or from another phone or the care team. */
export function useChatMessages({
  givenId,
  isVisible,
  launchContext,
  model,
  onConversationCreated,
}: Options) {
  const { me } = useMe();
  // givenId counts for the first render only. A later change of it does not switch the
  // conversation.
  const [conversationId, setConversationId] = useState(givenId);
  const opening = useRef<string>(undefined);
  const { screenContext, holdPlace } = useLaunchContext(launchContext);
  const { throttledMessages: messages, ...chat } = useConversationalModalState({
    isVisible,
    screenContext,
    conversationId,
    model,
    // Read through a ref, because the messages come out of the same hook that takes this function.
    getOpeningAssistantMessage: () => opening.current,
    onConversationCreated(id) {
      holdPlace();
      setConversationId(id);
      onConversationCreated?.(id);
    },
  });
  const { hasFailed, isBusy, loadMessages } = chat;
  useEffect(() => {
    const [first] = messages;
    // Stays undefined when the member spoke first.
    opening.current = first?.role === 'assistant' ? getTextOfMessage(first) : undefined;
  }, [messages]);

  const stored = useConversation(conversationId);
  useMarkReadWhileOpen(stored.data, isVisible);
  useThreadMessages({
    conversationId,
    stored: stored.data?.messages,
    isMemberKnown: Boolean(me),
    isBusy,
    hasFailed,
    messages,
    loadMessages,
  });
  useSyncAfterToolMutations(messages, isBusy);
  return { ...chat, conversationId, messages, isStoredLoading: stored.isLoading };
}
