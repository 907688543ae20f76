import { useCallback, useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

const SPACE_ABOVE = 16;

/** Brings the section with that name into view once, as soon as it is laid out. */
export function useScrollToSection(scrollTo?: string) {
  const scrollRef = useRef<ScrollView>(null);
  const isDone = useRef(false);
  const registerSection = useCallback(
    (key: string) => (event: LayoutChangeEvent) => {
      if (key !== scrollTo || isDone.current) return;
      isDone.current = true;
      const y = Math.max(0, event.nativeEvent.layout.y - SPACE_ABOVE);
      // What follows the section is laid out by then.
      requestAnimationFrame(() => scrollRef.current?.scrollTo({ y, animated: false }));
    },
    [scrollTo],
  );
  return { scrollRef, registerSection };
}
