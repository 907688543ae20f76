import { useEffect, useRef } from 'react';
import type { FlatList } from 'react-native';

const DELAY_MS = 300;

/** Brings an item into view that was added to others. A list's first items are in view anyway. */
export function useScrollToNewItems<Item>(count: number) {
  const list = useRef<FlatList<Item>>(null);
  const contentHeight = useRef(0);
  const lastCount = useRef(count);
  useEffect(() => {
    const hasGrown = lastCount.current > 0 && count > lastCount.current;
    lastCount.current = count;
    if (!hasGrown) return;
    const timer = setTimeout(
      () => list.current?.scrollToOffset({ animated: true, offset: contentHeight.current }),
      DELAY_MS,
    );
    return () => clearTimeout(timer);
  }, [count]);
  return {
    ref: list,
    onContentSizeChange: (_width: number, height: number) => {
      contentHeight.current = height;
    },
  };
}
