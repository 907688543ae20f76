import type { NavigationAction } from '@react-navigation/native';

import { useAssistantStore } from '@/data/assistant/useAssistantStore';
import { beginWhereOpen } from '@/navigation/core/beginWhereOpen';
import { useLoggingPopupMenuState } from '@/navigation/core/useLoggingPopupMenuState';

/**
 * Prepares a way that begins outside the screens, with a link or a notification. What floats over them makes way: the
 * screen would open behind it.
 */
export function openFromOutside<Action extends NavigationAction>(action: Action): Action {
  const assistant = useAssistantStore.getState();
  if (assistant.isModalVisible) assistant.closeModal();
  const menu = useLoggingPopupMenuState.getState();
  if (menu.isOpen) menu.close();
  return beginWhereOpen(action);
}
