import { selectionAsync } from 'expo-haptics';

import { useTimeout } from '@/lib/hooks/useTimeout';
import { useLoggingPopupMenuState } from '@/navigation/core/useLoggingPopupMenuState';

/** By then the logging screen covers the menu. */
const CLOSES_AFTER_MS = 200;

/** Does what a choice of the menu is for, and closes the menu behind it. */
export function useMenuPress(onPress: () => void): () => void {
  const timeout = useTimeout();
  return () => {
    onPress();
    void selectionAsync();
    timeout.set({ callback: useLoggingPopupMenuState.getState().close, delay: CLOSES_AFTER_MS });
  };
}
