/*
 * Asks the service for questions to open a chat with, and drops them as soon as the chat moves on.
 * A request starts when the chat is visible and may ask, again when the screen context changes, or
 * on demand with the cache bypassed. Requests and clears share one counter, so an answer is shown
 * only if nothing was started or cleared since it was asked for. A tapped question takes the same
 * clear-then-send step that the hook returns for other text.
 */
import { useCallback, useEffect, useRef, useState } from 'react';

import { useMe } from '@/data/user/useMe';
import { logger } from '@/lib/instrumentation/logger';
import { isRecord } from '@/lib/isRecord';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { generateAPIUrl } from './generateAPIUrl';
import { useAssistantContext, useAssistantStore } from './useAssistantStore';
import { getAuthToken } from './useAuthToken';
import { useChatFetch } from './useChatFetch';

interface Chat {
  isVisible: boolean;
  messagesCount: number;
  isBusy: boolean;
  authToken: string | null;
  onSendMessage: (text: string) => void;
}

/**
 * Reads the store at the moment of the call, not as of the last render, so callbacks that use it
 * need no dependency on the context.
 */
const getScreenContext = () => useAssistantStore.getState().screenContext;
const getScreenName = () => getScreenContext()?.screen ?? 'unknown';

/**
 * An answer of another shape gives an empty list, and entries that are not text are dropped: ['a',
 * 3] becomes ['a'].
 */
const readSuggestions = (answer: unknown): string[] =>
  isRecord(answer) && Array.isArray(answer.suggestions)
    ? answer.suggestions.filter((text) => typeof text === 'string')
    : [];

/** Questions that the member may begin with, written by the service for the screen on view. */
export function useStarterSuggestions({ isVisible, messagesCount, isBusy, authToken, onSendMessage }: Chat) {
  const { me } = useMe();
  const context = useAssistantContext();
  const contextType = context?.contextType;
  const { customFetch } = useChatFetch(getAuthToken, getScreenContext);
  const [isLoadingStarters, setIsLoadingStarters] = useState(false);
  const [currentSuggestions, setCurrentSuggestions] = useState<string[]>([]);
  /** Counts the requests. Only the answer to the newest one is wanted, and none at all once it was counted past. */
  const newest = useRef(0);

  // A screen with an insight opens the chat with that instead.
  const canAsk = messagesCount === 0 && !isBusy && Boolean(authToken && me) && !contextType;

  const load = useCallback(
    async (bypassCache: boolean) => {
      const verb = bypassCache ? 'regenerate' : 'fetch';
      const request = ++newest.current;
      const isWanted = () => request === newest.current;
      setIsLoadingStarters(true);
      try {
        const response = await customFetch(generateAPIUrl('/api/ai/tidera-guide/starter-suggestions'), {
          method: 'POST',
          body: JSON.stringify({ bypassCache }),
        });
        if (!response.ok) throw new Error(`Failed to ${verb} starter suggestions: ${response.status}`);
        const suggestions = readSuggestions(await response.json());
        if (isWanted()) setCurrentSuggestions(suggestions);
        if (bypassCache)
          posthogCapture('Tidera Guide - Starter Suggestions Regenerated', {
            screenName: getScreenName(),
            suggestionsCount: suggestions.length,
          });
      } catch (error) {
        logger.error(`Failed to ${verb} starter suggestions`, {
          error: error instanceof Error ? error.message : String(error),
        });
      } finally {
        // An outdated request must leave the flag alone: when request 3 ends while request 4 runs,
        // the flag belongs to 4.
        if (isWanted()) setIsLoadingStarters(false);
      }
    },
    [customFetch],
  );
  const clear = useCallback(() => {
    // Counting on without a new request makes the one under way unwanted, so its late answer
    // cannot bring questions back.
    newest.current++;
    setIsLoadingStarters(false);
    setCurrentSuggestions([]);
  }, []);

  // The clearing effects must stay above the loading one, as effects of one render run in order.
  // On mount the two clears bring the counter to 2 and a load takes 3; the other way round they
  // would discard that load.
  useEffect(clear, [clear, contextType]);
  useEffect(() => {
    if (messagesCount <= 1) clear();
  }, [clear, messagesCount]);
  useEffect(() => {
    // The body does not read `context`; it is a dependency so that a new context object asks
    // again.
    if (isVisible && canAsk) void load(false);
  }, [canAsk, context, isVisible, load]);

  const handleSendMessageWithSuggestionClear = useCallback(
    (text: string) => {
      clear();
      onSendMessage(text);
    },
    [clear, onSendMessage],
  );
  const handleSuggestionTap = useCallback(
    (suggestion: string) => {
      posthogCapture('Tidera Guide - Suggestion Tapped', {
        suggestion,
        type: 'starter',
        messageCount: messagesCount,
        screenName: getScreenName(),
      });
      handleSendMessageWithSuggestionClear(suggestion);
    },
    [handleSendMessageWithSuggestionClear, messagesCount],
  );
  const regenerateSuggestions = useCallback(async () => {
    if (canAsk) await load(true);
  }, [canAsk, load]);

  return {
    isLoadingStarters,
    currentSuggestions,
    handleSuggestionTap,
    handleSendMessageWithSuggestionClear,
    regenerateSuggestions,
  };
}
