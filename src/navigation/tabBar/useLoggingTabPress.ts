import { useCallback } from 'react';

import { prefetchLoggingData } from '@/data/foodItems/loggingDataCaches';
import {
  getPersistedLastUsedStickyFoodLoggingMethod,
  getPersistedLastUsedStickyLogType,
} from '@/navigation/core/lastLogging';
import {
  getHealthLogTypeForStickyLogType,
  getLoggingRouteForStickyFoodMethod,
} from '@/navigation/core/stickyLogging';
import { useLoggingPopupMenuState } from '@/navigation/core/useLoggingPopupMenuState';
import { type LoggingRequest, useNavigateToLogging } from '@/navigation/core/useNavigateToLogging';

/** The log that the member started last, to start one like it; nothing when none is remembered. */
function getLastLog(): LoggingRequest | undefined {
  const kind = getPersistedLastUsedStickyLogType();
  const source = 'popup_menu';
  if (kind === 'food') {
    const route = getLoggingRouteForStickyFoodMethod(getPersistedLastUsedStickyFoodLoggingMethod());
    if (!route) return undefined;
    const { eventName, ...mode } = route;
    return { ...mode, type: 'FOOD_WITH_MACROS', source, event: { name: eventName } };
  }
  const type = getHealthLogTypeForStickyLogType(kind);
  const name = `Logging Bottom Tab - Sticky Default - ${kind} Button Tapped`;
  return type && { type, source, event: { name } };
}

/** What a press on (+) does: it closes the open menu, repeats the last way to log, or opens the menu. */
export function useLoggingTabPress(shouldReplay: boolean): () => void {
  const navigateToLogging = useNavigateToLogging();
  return useCallback(() => {
    const menu = useLoggingPopupMenuState.getState();
    if (menu.isOpen) return menu.close();
    const lastLog = shouldReplay ? getLastLog() : undefined;
    if (lastLog?.isQuickLog === false) prefetchLoggingData();
    return lastLog ? navigateToLogging(lastLog) : menu.open();
  }, [navigateToLogging, shouldReplay]);
}
