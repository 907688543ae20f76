/*
 * Builds the callbacks for a chat's buttons: sending a text, opening support, and going to the day
 * review or to a logged entry. Those that leave the chat also close it. Support has to wait for
 * that closing, so its request runs from a timer, while the navigating ones navigate first and
 * close afterwards. The callbacks are memoised and returned in one memoised object, which changes
 * only when one of them does.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback, useMemo } from 'react';

import type { HealthLogCardData } from '@/data/assistant/parseToolDataFromMessage';
import { searchHelpScoutBeacon, showHelpScoutContactForm } from '@/data/support-chat/helpScout';
import { useTimeout } from '@/lib/hooks/useTimeout';
import { logger } from '@/lib/instrumentation/logger';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

/** By then the assistant's window has gone. */
const SUPPORT_DELAY_MS = 450;
const SUPPORT_FALLBACK = 'app support';

/**
 * A query that is no string, or only blanks, gives the fallback: "  " becomes "app support", while
 * " sync " becomes "sync".
 */
const readQuery = (data?: Record<string, unknown>): string =>
  (typeof data?.searchQuery === 'string' && data.searchQuery.trim()) || SUPPORT_FALLBACK;

/**
 * Tries the contact form first and falls back to a search with the same query. If the search fails
 * too, the error reaches the caller, which logs it.
 */
async function openSupport(query: string): Promise<void> {
  const text = `Issue summary: ${query}\n\nShared from Tidera Guide in the mobile app.`;
  try {
    await showHelpScoutContactForm(`Support request: ${query}`, text);
  } catch {
    await searchHelpScoutBeacon(query);
  }
}

/** The support chat opens once the assistant's window has gone. A later request takes an earlier one's place. */
function useSupportRequest(close: () => void) {
  // Closing may unmount the chat before the delay is over. With automatic clearing the timer would
  // go with it, and support would not open.
  const { set } = useTimeout({ autoClearOnUnmount: false });
  return useCallback(
    (data?: Record<string, unknown>) => {
      close();
      const open = () =>
        openSupport(readQuery(data)).catch((error) =>
          logger.warn('[useModalHandlers] could not open the support chat', { error }),
        );
      set({ callback: () => void open(), delay: SUPPORT_DELAY_MS });
    },
    [close, set],
  );
}

/** What the buttons in and around a chat do. */
export function useModalHandlers(
  close: () => void,
  sendMessage: (message: { text: string }) => Promise<unknown>,
  closeForNavigation?: (screen: string) => void,
) {
  const navigation = useNavigation();
  const handleOpenSupport = useSupportRequest(close);

  const handleSendMessage = useCallback(
    (text: string) => {
      // Only the length of the message goes to analytics, not its text.
      posthogCapture('Tidera Guide - Message Sent', { messageLength: text.length });
      return sendMessage({ text });
    },
    [sendMessage],
  );

  const handleNavigateToDayReview = useCallback(
    (date?: string) => {
      // Without a date the params key is left out altogether, rather than passed as undefined.
      const review = { screen: 'DayReview' as const, ...(date && { params: { date } }) };
      navigation.navigate('MainTabs', { screen: 'NowTab', params: review });
      close();
    },
    [close, navigation],
  );
  const handleNavigateToEditLog = useCallback(
    ({ logId, action, logType }: Pick<HealthLogCardData, 'action' | 'logId' | 'logType'>) => {
      posthogCapture('Tidera Guide - Health Log Card Tapped', { action, logType });
      // Exercise opens in its own logging screen, any other type in the entry detail, nested in
      // the Now tab.
      const isExercise = logType === 'exercise';
      if (isExercise)
        navigation.navigate('LoggingNonFood', { id: logId, type: 'EXERCISE', source: 'ai_chat_card' });
      else
        navigation.navigate('MainTabs', {
          screen: 'NowTab',
          params: { screen: 'EntryDetail', params: { id: logId } },
        });
      // closeForNavigation takes the place of close and learns the target screen, which must match
      // the navigation above.
      if (closeForNavigation) closeForNavigation(isExercise ? 'LoggingNonFood' : 'EntryDetail');
      else close();
    },
    [close, closeForNavigation, navigation],
  );

  return useMemo(
    () => ({
      handleSendMessage,
      handleNavigateToDayReview,
      handleOpenSupport,
      handleNavigateToEditLog,
    }),
    [handleSendMessage, handleNavigateToDayReview, handleOpenSupport, handleNavigateToEditLog],
  );
}
