import { useChat } from '@ai-sdk/react';
import { replaceEqualDeep } from '@tanstack/react-query';
import { useCallback, useEffect, useRef, useState } from 'react';

import { queryClient } from '@/data/backend/queryClient';
import { CONVERSATION_QUERY_KEY, CONVERSATIONS_QUERY_KEY } from '@/data/messaging/conversationKeys';
import { logger } from '@/lib/instrumentation/logger';

import { type AskedQuestion, getLastQuestion } from './AskedQuestion';
import type { AssistantScreenContext } from './AssistantScreenContext';
import { type ChatMessage, getTextOfMessage } from './chatMessage';
import { findStoredAnswer, noteShownConversation } from './findStoredAnswer';
import { keepLongerReply } from './keepLongerReply';
import { toChatMessages } from './toChatMessages';
import { useAuthToken } from './useAuthToken';
import { useChatErrorLog } from './useChatErrorLog';
import { type Asked, noteAsked, useChatTransport } from './useChatTransport';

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

/** The last question of a chat, with all that it takes to find its answer. */
const getQuestion = (messages: ChatMessage[], { at, left }: Asked, conversationId: string | null) =>
  left ?? getLastQuestion(messages, { askedAt: at, conversationId });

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
    if (conversationId) noteShownConversation(conversationId);
  }, [conversationId]);
  const getConversationId = useCallback(() => knownId.current, []);
  const [unanswered, setUnanswered] = useState<AskedQuestion>();
  const learnConversationId = (id: string) => {
    noteShownConversation(id);
    knownId.current = id;
    // The chat may close before the answer is there.
    setUnanswered((question) => question && { ...question, conversationId: id });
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

  /** Nobody could tell whether the last question was answered. */
  const [isUncertain, setIsUncertain] = useState(false);
  const forgetFailure = useCallback(() => {
    setIsUncertain(false);
    clearError();
  }, [clearError]);

  /** Puts other messages into the chat, such as those of the stored conversation. */
  const loadMessages = (loaded: ChatMessage[]) => {
    setMessages(loaded);
    forgetFailure();
  };

  /**
   * Brings the answer that has broken off. The service may have gone on with it alone, so the question is asked again
   * only when it has not, and what has been logged goes along.
   */
  async function bringAnswer(question: AskedQuestion, before: ChatMessage[]): Promise<void> {
    const stored = await findStoredAnswer(question);
    if (stored) {
      if (stored.id !== knownId.current) learnConversationId(stored.id);
      return loadMessages(toChatMessages(stored.messages));
    }
    asked.current.reply = before.at(-1);
    // From here on the answer is to be found where this chat is stored, also when the app closes before the service has
    // named the place.
    asked.current.left = undefined;
    setUnanswered(getQuestion(before, asked.current, knownId.current));
    await regenerate();
    setMessages((after) => keepLongerReply(before, after, !hasBrokenOff.current));
  }
  const [isRetrying, setIsRetrying] = useState(false);
  async function tryAgain(question: AskedQuestion, before: ChatMessage[]): Promise<void> {
    setIsRetrying(true);
    setIsUncertain(false);
    try {
      await bringAnswer(question, before);
    } catch (error) {
      setIsUncertain(true);
      logger.warn('[useConversationalModalState] could not look for an answer', { error });
    } finally {
      asked.current.reply = undefined;
      setIsRetrying(false);
    }
  }
  const hasFailed = (status === 'error' || isUncertain) && !isRetrying && messages.length > 0;
  const isBusy = isRetrying || status === 'submitted' || status === 'streaming';

  useEffect(() => {
    const last = messages.at(-1);
    // The messages follow with a short delay. Until then the last question is the one before.
    const isJustAsked = status === 'submitted' && !isRetrying && last?.role === 'user';
    if (isJustAsked) noteAsked(asked.current, last.id);
    const question = getQuestion(messages, asked.current, knownId.current);
    if (hasFailed || isJustAsked) setUnanswered((known) => replaceEqualDeep(known, question));
    else if (!isBusy) setUnanswered(undefined);
  }, [hasFailed, isBusy, isRetrying, messages, status]);

  async function retry(): Promise<void> {
    const question = getQuestion(messages, asked.current, knownId.current);
    if (question) await tryAgain(question, messages);
  }
  /** Goes on with a question that had no answer when the member left its chat. */
  async function resume(question: AskedQuestion): Promise<void> {
    const { askedAt, id, text } = question;
    const isThere = messages.at(-1)?.role === 'user' && getTextOfMessage(messages.at(-1)!) === text;
    const parts = [{ type: 'text' as const, text }];
    const resumed: ChatMessage[] = [
      ...(isThere ? messages.slice(0, -1) : messages),
      { id, role: 'user', parts },
    ];
    asked.current = { id, at: askedAt, left: question };
    setUnanswered(question);
    setMessages(resumed);
    await tryAgain(question, resumed);
  }
  const latest = useRef(resume);
  useEffect(() => {
    latest.current = resume;
  });

  return {
    authToken,
    throttledMessages: messages,
    /** The last question has no whole answer. */
    hasFailed,
    isBusy,
    /** The question that stands in the chat without a whole answer, also while it is being answered. */
    unanswered,
    status,
    sendMessage,
    setMessages,
    loadMessages,
    clearError: forgetFailure,
    retry,
    resume: useCallback((question: AskedQuestion) => latest.current(question), []),
    getConversationId,
  };
}
