/*
 * Copies the keyboard height from React state into shared values, which animations can read on the
 * UI thread; a height of zero counts as closed.
 */
import { useLayoutEffect } from 'react';
import { useSharedValue } from 'react-native-reanimated';

import { useKeyboardHeight } from '@/design-system/toast/useKeyboardHeight';

/** The keyboard as animations read it. */
export function useKeyboardForToast() {
  const keyboardHeight = useKeyboardHeight();
  const state = useSharedValue<'closed' | 'open'>('closed');
  const height = useSharedValue(0);
  useLayoutEffect(() => {
    state.set(keyboardHeight ? 'open' : 'closed');
    height.set(keyboardHeight);
  }, [height, keyboardHeight, state]);
  return { state, height };
}
