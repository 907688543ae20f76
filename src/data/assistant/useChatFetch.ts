import { useEffect, useRef, useState } from 'react';

import { logger } from '@/lib/instrumentation/logger';
import { answerInTime } from '@/lib/network/answerInTime';

import type { AssistantScreenContext } from './AssistantScreenContext';
import { withTideraGuideRequestFields } from './withTideraGuideRequestFields';

export interface ChatFetchOptions {
  /** The backend stores the chat as a conversation. */
  persistMessages?: boolean;
  getConversationId?: () => string | null;
  /** Hears the id under which a new conversation is stored, before the reply is read. */
  onConversationCreated?: (conversationId: string) => void;
  model?: string | null;
  getOpeningAssistantMessage?: () => unknown;
}

interface Source extends ChatFetchOptions {
  getToken: () => Promise<string | null>;
  getScreenContext: () => AssistantScreenContext | null;
}

function completeBody(body: string, source: Source): string {
  const { getScreenContext, getConversationId, getOpeningAssistantMessage, persistMessages, model } = source;
  try {
    const fields = {
      screenContext: getScreenContext(),
      persistMessages,
      conversationId: getConversationId?.(),
      model,
      openingAssistantMessage: getOpeningAssistantMessage?.(),
    };
    return JSON.stringify(withTideraGuideRequestFields(JSON.parse(body), fields));
  } catch (error) {
    logger.error('[useChatFetch] Failed to parse request body, sending without context', { error });
    return body;
  }
}

async function send(source: Source, address: RequestInfo | URL, settings: RequestInit = {}) {
  const ending = new AbortController();
  settings.signal?.addEventListener('abort', () => ending.abort());
  const token = await source.getToken();
  const { method, body } = settings;
  const headers = new Headers(settings.headers);
  if (!headers.has('Content-Type')) headers.set('Content-Type', 'application/json');
  if (token) headers.set('Authorization', `Bearer ${token}`);
  const request = fetch(address, {
    ...settings,
    headers,
    signal: ending.signal,
    ...(method === 'POST' && typeof body === 'string' && { body: completeBody(body, source) }),
  });
  // Only the beginning of an answer has a limit. The assistant may write as long as it wants.
  const response = await answerInTime(request, ending);
  const conversationId = source.persistMessages && response.headers.get('X-Conversation-Id');
  if (conversationId && conversationId !== source.getConversationId?.())
    source.onConversationCreated?.(conversationId);
  return response;
}

/** A fetch for the assistant's service. It adds the member's token and what the member is looking at. */
export function useChatFetch(
  getToken: Source['getToken'],
  getScreenContext: Source['getScreenContext'],
  options: ChatFetchOptions = {},
) {
  const latest = useRef<Source>({ ...options, getToken, getScreenContext });
  useEffect(() => {
    latest.current = { ...options, getToken, getScreenContext };
  });
  const [customFetch] = useState(
    () => (address: RequestInfo | URL, settings?: RequestInit) => send(latest.current, address, settings),
  );
  return { customFetch };
}
