import { useChat } from '@ai-sdk/react';
import { useCallback, useEffect, useRef, useState } from 'react';

import { queryClient } from '@/data/backend/queryClient';
import { CONVERSATION_QUERY_KEY, CONVERSATIONS_QUERY_KEY } from '@/data/messaging/conversationKeys';
import { logger } from '@/lib/instrumentation/logger';

import type { AssistantScreenContext } from './AssistantScreenContext';
import type { ChatMessage } from './chatMessage';
import { findStoredAnswer } from './findStoredAnswer';
import { keepLongerReply } from './keepLongerReply';
import { toChatMessages } from './toChatMessages';
import { useAuthToken } from './useAuthToken';
import { useChatErrorLog } from './useChatErrorLog';
import { type Asked, useChatTransport } from './useChatTransport';

/** A reply that is being written draws the screen that often at most. */
const REFRESH_MS = 150;

interface Options {
  /** Goes with each question in place of what the screen on view says. */
  screenContext?: AssistantScreenContext | null;
  /** The conversation to go on with. */
  conversationId?: string | null;
  onConversationCreated?: (conversationId: string) => void;
  getOpeningAssistantMessage?: () => unknown;
  model?: string | null;
  /** The chat is on view. */
  isVisible?: boolean;
}

/** One chat with the assistant, which the backend stores as a conversation. */
export function useConversationalModalState({
  conversationId = null,
  getOpeningAssistantMessage,
  isVisible,
  model = null,
  onConversationCreated,
  screenContext,
}: Options = {}) {
  const { authToken } = useAuthToken(isVisible);
  const knownId = useRef(conversationId);
  useEffect(() => {
    knownId.current = conversationId;
  }, [conversationId]);
  const getConversationId = useCallback(() => knownId.current, []);
  const learnConversationId = (id: string) => {
    knownId.current = id;
    onConversationCreated?.(id);
  };

  const asked = useRef<Asked>({ at: 0 });
  const transport = useChatTransport({
    asked,
    screenContext,
    model,
    getConversationId,
    getOpeningAssistantMessage,
    onConversationCreated: learnConversationId,
  });
  const hasBrokenOff = useRef(false);
  const chat = useChat<ChatMessage>({
    transport,
    experimental_throttle: REFRESH_MS,
    onFinish({ isError }) {
      hasBrokenOff.current = isError;
      void queryClient.invalidateQueries({ queryKey: [CONVERSATIONS_QUERY_KEY] });
      if (knownId.current)
        void queryClient.invalidateQueries({ queryKey: [CONVERSATION_QUERY_KEY, knownId.current] });
    },
  });
  const { clearError, messages, regenerate, sendMessage, setMessages, status } = chat;
  useChatErrorLog(chat, { selectedModel: model, getConversationId });

  /** Puts other messages into the chat, such as those of the stored conversation. */
  const loadMessages = (loaded: ChatMessage[]) => {
    setMessages(loaded);
    clearError();
  };

  /**
   * Brings the answer that has broken off. The service may have gone on with it alone, so the question is asked again
   * only when it has not, and what has been logged goes along.
   */
  async function bringAnswer(): Promise<void> {
    const lost = { messages, askedAt: asked.current.at, conversationId: knownId.current };
    const stored = await findStoredAnswer(lost);
    if (stored) {
      if (stored.id !== knownId.current) learnConversationId(stored.id);
      return loadMessages(toChatMessages(stored.messages));
    }
    asked.current.reply = messages.at(-1);
    await regenerate();
    setMessages((after) => keepLongerReply(messages, after, !hasBrokenOff.current));
  }
  const [isRetrying, setIsRetrying] = useState(false);
  async function retry(): Promise<void> {
    setIsRetrying(true);
    try {
      await bringAnswer();
    } catch (error) {
      logger.warn('[useConversationalModalState] could not look for an answer', { error });
    } finally {
      asked.current.reply = undefined;
      setIsRetrying(false);
    }
  }

  return {
    authToken,
    throttledMessages: messages,
    /** The last question has no whole answer. */
    hasFailed: status === 'error' && !isRetrying && messages.length > 0,
    isBusy: isRetrying || status === 'submitted' || status === 'streaming',
    status,
    sendMessage,
    setMessages,
    loadMessages,
    clearError,
    retry,
    getConversationId,
  };
}
