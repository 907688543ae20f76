/*
 * Writes a log entry when the status becomes 'error', or when the error changes during that
 * status. The effects run in the order in which they are written, and the logic rests on it: the
 * place is refreshed, the report reads what the render before had left, and only then is that
 * overwritten. With the last effect moved up, the log would show the failed state itself.
 */
import { useEffect, useRef } from 'react';

import { DevicePlatform } from '@/constants/DevicePlatform';
import { logger } from '@/lib/instrumentation/logger';

import type { ChatMessage } from './chatMessage';
import { serializeTideraGuideError } from './serializeTideraGuideError';
import { CHAT_ENDPOINT } from './useChatTransport';

interface Chat {
  status: string;
  error?: Error;
  messages: ChatMessage[];
}

interface Place {
  selectedModel: string | null;
  getConversationId: () => string | null;
}

/** Reports an answer that has broken off, with how the chat stood before, and without a word of what was said. */
export function useChatErrorLog({ status, error, messages }: Chat, place: Place): void {
  const latestPlace = useRef(place);
  const seen = useRef({ chatStatus: 'unknown', messageCount: 0 });
  const written = useRef<string[]>([]);
  useEffect(() => {
    latestPlace.current = place;
  });
  useEffect(() => {
    if (status !== 'error') return;
    const { getConversationId, selectedModel } = latestPlace.current;
    logger.error('Tidera Guide Error', {
      ...serializeTideraGuideError(error, written.current),
      endpoint: CHAT_ENDPOINT,
      persistMessages: true,
      selectedModel,
      hasConversationId: getConversationId() !== null,
      platform: DevicePlatform.isAndroid ? 'android' : 'ios',
      ...seen.current,
    });
  }, [error, status]);
  // Runs after each render. If one had 'streaming' with 4 messages and the next fails, the log
  // says 'streaming' and 4.
  useEffect(() => {
    seen.current = { chatStatus: status, messageCount: messages.length };
    written.current = messages
      .filter(({ role }) => role === 'user')
      .flatMap(({ parts }) => parts.map((part) => ('text' in part ? part.text : '')));
  });
}
