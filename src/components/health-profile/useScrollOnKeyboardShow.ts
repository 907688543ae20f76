import { type RefObject, useCallback, useEffect, useRef } from 'react';
import { Keyboard, type ScrollView, type View } from 'react-native';

const SPACE_ABOVE = 80;

/** React Native's types leave out this method of its scroll view. */
interface Scrolled {
  getInnerViewRef?: () => View | null;
}
const getContent = (scroll: ScrollView & Scrolled) => scroll.getInnerViewRef?.();

/** Gives a function for a field that gains focus: its view scrolls clear of the keyboard. */
export function useScrollOnKeyboardShow(scrollRef?: RefObject<ScrollView | null>) {
  const focused = useRef<View>(null);
  const scroll = useCallback(() => {
    const content = scrollRef?.current && getContent(scrollRef.current);
    if (!content || !focused.current) return;
    focused.current.measureLayout(content, (_, y) =>
      scrollRef?.current?.scrollTo({ y: Math.max(0, y - SPACE_ABOVE) }),
    );
    focused.current = null;
  }, [scrollRef]);
  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardDidShow', scroll);
    return () => subscription.remove();
  }, [scroll]);
  return useCallback(
    (view: View | null) => {
      focused.current = view;
      if (Keyboard.isVisible?.()) scroll();
    },
    [scroll],
  );
}
