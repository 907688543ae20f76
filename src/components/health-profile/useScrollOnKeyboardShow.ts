/*
 * Remembers the focused view until the keyboard is shown, then scrolls to it and forgets it.
 */
import { type RefObject, useCallback, useEffect, useRef } from 'react';
import { Keyboard, type ScrollView, type View } from 'react-native';

import { scrollToView } from '@/design-system/layout/scrollToView';

const SPACE_ABOVE = 80;

/** Gives a function for a field that gains focus: its view scrolls clear of the keyboard. */
export function useScrollOnKeyboardShow(scrollRef?: RefObject<ScrollView | null>) {
  const focused = useRef<View>(null);
  const scroll = useCallback(() => {
    if (!scrollRef?.current) return;
    scrollToView(scrollRef.current, focused.current, SPACE_ABOVE);
    // Cleared so that a later keyboard event does not scroll back to this view.
    focused.current = null;
  }, [scrollRef]);
  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardDidShow', scroll);
    return () => subscription.remove();
  }, [scroll]);
  return useCallback(
    (view: View | null) => {
      focused.current = view;
      // With the keyboard already open, moving to another field may bring no new event, so it
      // scrolls at once.
      if (Keyboard.isVisible?.()) scroll();
    },
    [scroll],
  );
}
