import { useChat } from '@ai-sdk/react';
import { DefaultChatTransport } from 'ai';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';

import { queryClient } from '@/data/backend/queryClient';
import { CONVERSATION_QUERY_KEY, CONVERSATIONS_QUERY_KEY } from '@/data/messaging/conversationKeys';
import { logger } from '@/lib/instrumentation/logger';
import { getCurrentRoute } from '@/navigation/core/navigationRef';

import type { AssistantScreenContext } from './AssistantScreenContext';
import type { ChatMessage } from './chatMessage';
import { findStoredAnswer } from './findStoredAnswer';
import { generateAPIUrl } from './generateAPIUrl';
import { endBrokenCalls, getLoggedParts } from './keepLoggedParts';
import { keepLongerReply } from './keepLongerReply';
import { toChatMessages } from './toChatMessages';
import { useAssistantStore } from './useAssistantStore';
import { useAuthToken } from './useAuthToken';
import { useChatErrorLog } from './useChatErrorLog';
import { type ChatFetchOptions, useChatFetch } from './useChatFetch';

/** A reply that is being written draws the screen that often at most. */
const REFRESH_MS = 150;

interface Options extends Pick<ChatFetchOptions, 'getOpeningAssistantMessage' | 'model' | 'persistMessages'> {
  /** Goes with each question in place of what the screen on view says. */
  screenContext?: AssistantScreenContext | null;
  /** The stored conversation to go on with. */
  conversationId?: string | null;
  onConversationCreated?: (conversationId: string) => void;
  /** The chat is on view. */
  isVisible?: boolean;
}

/** What the screen on view says of itself, or its name alone. */
function getScreenOnView(): AssistantScreenContext | null {
  const screen = getCurrentRoute()?.name;
  return useAssistantStore.getState().screenContext ?? (screen ? { screen } : null);
}

/** The question that was sent last. */
interface Asked {
  id?: string;
  at: number;
  /** Broke off, and the next try takes its place. */
  reply?: ChatMessage;
}

/** The chat, and at its end what a broken reply to the question has logged. */
function toSentMessages(asked: Asked, messages: ChatMessage[]): ChatMessage[] {
  const id = messages.findLast(({ role }) => role === 'user')?.id;
  if (id !== asked.id) Object.assign(asked, { id, at: Date.now() });
  const parts = getLoggedParts(asked.reply);
  return endBrokenCalls(asked.reply && parts.length ? [...messages, { ...asked.reply, parts }] : messages);
}

/** One chat with the assistant. */
export function useConversationalModalState(options: Options = {}) {
  const { conversationId = null, persistMessages = false, model } = options;
  const { authToken, getAuthToken } = useAuthToken(options.isVisible);
  const latest = useRef(options);
  const knownId = useRef(conversationId);
  useEffect(() => {
    latest.current = options;
  });
  useEffect(() => {
    knownId.current = conversationId;
  }, [conversationId]);

  const getConversationId = useCallback(() => knownId.current, []);
  const learnConversationId = useCallback((id: string) => {
    knownId.current = id;
    latest.current.onConversationCreated?.(id);
  }, []);
  const { customFetch } = useChatFetch(
    getAuthToken,
    () => {
      const { screenContext } = latest.current;
      return screenContext === undefined ? getScreenOnView() : screenContext;
    },
    {
      persistMessages,
      model,
      getConversationId,
      getOpeningAssistantMessage: options.getOpeningAssistantMessage,
      onConversationCreated: learnConversationId,
    },
  );
  const endpoint = persistMessages ? '/api/tidera-guide/chat' : '/api/tidera-guide';
  const asked = useRef<Asked>({ at: 0 });
  const transport = useMemo(
    () =>
      new DefaultChatTransport<ChatMessage>({
        api: generateAPIUrl(endpoint),
        fetch: customFetch,
        prepareSendMessagesRequest: ({ body, id, messages, trigger, messageId }) => ({
          body: { ...body, id, messages: toSentMessages(asked.current, messages), trigger, messageId },
        }),
      }),
    [customFetch, endpoint],
  );

  const hasBrokenOff = useRef(false);
  const chat = useChat<ChatMessage>({
    transport,
    experimental_throttle: REFRESH_MS,
    onFinish({ isError }) {
      hasBrokenOff.current = isError;
      if (!persistMessages) return;
      void queryClient.invalidateQueries({ queryKey: [CONVERSATIONS_QUERY_KEY] });
      if (knownId.current)
        void queryClient.invalidateQueries({ queryKey: [CONVERSATION_QUERY_KEY, knownId.current] });
    },
  });
  const { messages, setMessages, regenerate, sendMessage, clearError, status } = chat;
  useChatErrorLog(chat, {
    endpoint,
    persistMessages,
    selectedModel: model ?? null,
    hasConversationId: () => Boolean(knownId.current),
  });

  /** Puts other messages into the chat, such as those of a stored conversation. */
  const loadMessages = useCallback(
    (loaded: ChatMessage[]) => {
      setMessages(loaded);
      clearError();
    },
    [clearError, setMessages],
  );
  const [isRetrying, setIsRetrying] = useState(false);
  /**
   * Brings the answer that has broken off. The service may have gone on with it alone, so the question is asked again
   * only when it has not, and what has been logged goes along.
   */
  const retry = useCallback(async () => {
    setIsRetrying(true);
    try {
      const lost = { messages, askedAt: asked.current.at, conversationId: knownId.current };
      const stored = persistMessages ? await findStoredAnswer(lost) : undefined;
      if (stored) {
        if (stored.id !== knownId.current) learnConversationId(stored.id);
        return loadMessages(toChatMessages(stored.messages));
      }
      asked.current.reply = messages.at(-1);
      await regenerate();
      setMessages((after) => keepLongerReply(messages, after, !hasBrokenOff.current));
    } catch (error) {
      logger.warn('[useConversationalModalState] could not look for an answer', { error });
    } finally {
      asked.current.reply = undefined;
      setIsRetrying(false);
    }
  }, [learnConversationId, loadMessages, messages, persistMessages, regenerate, setMessages]);
  const resetChat = useCallback(() => loadMessages([]), [loadMessages]);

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
    resetChat,
    getConversationId,
  };
}
