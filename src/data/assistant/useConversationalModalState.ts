import { useChat } from '@ai-sdk/react';
import { DefaultChatTransport } from 'ai';
import { useCallback, useEffect, useMemo, useRef } from 'react';

import { queryClient } from '@/data/backend/queryClient';
import { CONVERSATION_QUERY_KEY, CONVERSATIONS_QUERY_KEY } from '@/data/messaging/conversationKeys';
import { logger } from '@/lib/instrumentation/logger';
import { DevicePlatform } from '@/constants/DevicePlatform';

import type { AssistantScreenContext } from './AssistantScreenContext';
import type { ChatMessage } from './chatMessage';
import { generateAPIUrl } from './generateAPIUrl';
import { keepLongerReply } from './keepLongerReply';
import { serializeTideraGuideError } from './serializeTideraGuideError';
import { useAssistantStore } from './useAssistantStore';
import { useAuthToken } from './useAuthToken';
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
  const { customFetch } = useChatFetch(
    getAuthToken,
    () => {
      const { screenContext } = latest.current;
      return screenContext === undefined ? useAssistantStore.getState().screenContext : screenContext;
    },
    {
      persistMessages,
      model,
      getConversationId,
      getOpeningAssistantMessage: options.getOpeningAssistantMessage,
      onConversationCreated(id) {
        knownId.current = id;
        latest.current.onConversationCreated?.(id);
      },
    },
  );
  const endpoint = persistMessages ? '/api/tidera-guide/chat' : '/api/tidera-guide';
  const transport = useMemo(
    () => new DefaultChatTransport<ChatMessage>({ api: generateAPIUrl(endpoint), fetch: customFetch }),
    [customFetch, endpoint],
  );

  const chat = useChat<ChatMessage>({
    transport,
    experimental_throttle: REFRESH_MS,
    onFinish() {
      if (!persistMessages) return;
      void queryClient.invalidateQueries({ queryKey: [CONVERSATIONS_QUERY_KEY] });
      if (knownId.current)
        void queryClient.invalidateQueries({ queryKey: [CONVERSATION_QUERY_KEY, knownId.current] });
    },
  });
  const { messages, setMessages, regenerate, sendMessage, clearError, error, status } = chat;
  const seen = useRef({ chatStatus: 'unknown', messageCount: 0 });
  useEffect(() => {
    if (status === 'error')
      logger.error('Tidera Guide Error', {
        ...serializeTideraGuideError(error),
        endpoint,
        persistMessages,
        selectedModel: latest.current.model ?? null,
        hasConversationId: Boolean(knownId.current),
        platform: DevicePlatform.isAndroid ? 'android' : 'ios',
        ...seen.current,
      });
  }, [endpoint, error, persistMessages, status]);
  useEffect(() => {
    seen.current = { chatStatus: status, messageCount: messages.length };
  });

  /** Asks the last question again. What was already answered comes back if the new answer breaks off earlier. */
  const retry = useCallback(async () => {
    const before = messages;
    await regenerate();
    setMessages((after) => keepLongerReply(before, after));
  }, [messages, regenerate, setMessages]);

  /** Puts other messages into the chat, such as those of a stored conversation. */
  const loadMessages = useCallback(
    (loaded: ChatMessage[]) => {
      setMessages(loaded);
      clearError();
    },
    [clearError, setMessages],
  );
  const resetChat = useCallback(() => loadMessages([]), [loadMessages]);

  return {
    authToken,
    throttledMessages: messages,
    /** The last question has no whole answer. */
    hasFailed: status === 'error' && messages.length > 0,
    isBusy: status === 'submitted' || status === 'streaming',
    status,
    sendMessage,
    setMessages,
    loadMessages,
    retry,
    resetChat,
    getConversationId,
  };
}
