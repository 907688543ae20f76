import { DefaultChatTransport } from 'ai';
import { type RefObject, useMemo } from 'react';

import { getCurrentRoute } from '@/navigation/core/navigationRef';

import type { AskedQuestion } from './AskedQuestion';
import type { AssistantScreenContext } from './AssistantScreenContext';
import type { ChatMessage } from './chatMessage';
import { generateAPIUrl } from './generateAPIUrl';
import { endBrokenCalls, getLoggedParts } from './keepLoggedParts';
import { useAssistantStore } from './useAssistantStore';
import { getAuthToken } from './useAuthToken';
import { type ChatFetchOptions, useChatFetch } from './useChatFetch';

export const CHAT_ENDPOINT = '/api/tidera-guide/chat';

/** The question that was sent last. */
export interface Asked {
  id?: string;
  at: number;
  /** How another chat has left it. It is looked for there until this chat asks it. */
  left?: AskedQuestion;
  /** Broke off, and the next try takes its place. */
  reply?: ChatMessage;
}

interface ChatTransportOptions extends Omit<ChatFetchOptions, 'persistMessages'> {
  asked: RefObject<Asked>;
  /** Goes with each question in place of what the screen on view says. */
  screenContext?: AssistantScreenContext | null;
}

/** What the screen on view says of itself, or its name alone. */
function getScreenOnView(): AssistantScreenContext | null {
  const screen = getCurrentRoute()?.name;
  return useAssistantStore.getState().screenContext ?? (screen ? { screen } : null);
}

/** Keeps since when the question is asked, also when it is sent again. */
export function noteAsked(asked: Asked, id?: string): void {
  if (id !== asked.id) Object.assign(asked, { id, at: Date.now(), left: undefined });
}

/** The chat, and at its end what a broken reply to the question has logged. */
function toSentMessages(asked: Asked, messages: ChatMessage[]): ChatMessage[] {
  noteAsked(asked, messages.findLast(({ role }) => role === 'user')?.id);
  const parts = getLoggedParts(asked.reply);
  return endBrokenCalls(asked.reply && parts.length ? [...messages, { ...asked.reply, parts }] : messages);
}

/** Brings the questions of a chat to the assistant's service, which stores them. */
export function useChatTransport({ asked, screenContext, ...options }: ChatTransportOptions) {
  const getScreenContext = () => (screenContext === undefined ? getScreenOnView() : screenContext);
  const { customFetch } = useChatFetch(getAuthToken, getScreenContext, { ...options, persistMessages: true });
  return useMemo(
    () =>
      new DefaultChatTransport<ChatMessage>({
        api: generateAPIUrl(CHAT_ENDPOINT),
        fetch: customFetch,
        prepareSendMessagesRequest: ({ body, id, messages, trigger, messageId }) => ({
          body: { ...body, id, messages: toSentMessages(asked.current, messages), trigger, messageId },
        }),
      }),
    [asked, customFetch],
  );
}
