import { useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import { useTimeout } from '@/lib/hooks/useTimeout';

const FIRST_MS = 100;
const REST_MS = 600;

/**
 * The items by their measured width. The first measurements count at once. After that the order waits until the widths
 * rest, so that nothing jumps about while the member types an amount.
 */
export function useNarrowestFirst<Item>(items: readonly Item[], keyOf: (item: Item) => string) {
  const [mountedAt] = useState(Date.now);
  const [widths, setWidths] = useState<Readonly<Record<string, number>>>({});
  const measured = useRef(widths);
  const rest = useTimeout();
  const measure = (item: Item) => (event: LayoutChangeEvent) => {
    const { width } = event.nativeEvent.layout;
    if (measured.current[keyOf(item)] === width) return;
    measured.current = { ...measured.current, [keyOf(item)]: width };
    const apply = () => setWidths(measured.current);
    if (Date.now() - mountedAt < FIRST_MS) apply();
    else rest.set({ callback: apply, delay: REST_MS });
  };
  const widthOf = (item: Item) => widths[keyOf(item)] ?? 0;
  return { measure, sorted: items.toSorted((one, other) => widthOf(one) - widthOf(other)) };
}
