import { useNavigateToLogging } from '@/navigation/core/useNavigateToLogging';

import type { MenuEntry } from './menuCards';

/** Gives the function that opens the logging screen of a choice. */
export function useStartMenuEntry(): (entry: MenuEntry) => void {
  const navigateToLogging = useNavigateToLogging();
  return ({ event, foodLogAddItemsMode, isQuickLog, type }) =>
    navigateToLogging({
      type,
      isQuickLog,
      foodLogAddItemsMode,
      source: 'popup_menu',
      event: { name: `Logging Popup Menu - ${event} Button Tapped` },
    });
}
