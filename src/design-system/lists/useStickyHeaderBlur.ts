import { useCallback, useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ViewToken } from 'react-native';

const EVERY_FRAME_MS = 16;
const ANY_PART = { itemVisiblePercentThreshold: 0 };

/**
 * Tells which section header of a list is stuck to the top. The screen redraws only when that changes, not while it
 * scrolls. `keyOf` tells the sections apart; pass the same function at each render.
 */
export function useStickyHeaderBlur<Section>(keyOf: (section: Section) => string) {
  const [isPastHeader, setIsPastHeader] = useState(false);
  const [firstKey, setFirstKey] = useState<string | null>(null);
  const headerHeight = useRef(0);

  const onScroll = useCallback(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { y } = nativeEvent.contentOffset;
    setIsPastHeader(y > 0 && y >= headerHeight.current);
  }, []);
  const onViewableItemsChanged = useCallback(
    ({ viewableItems: [first] }: { viewableItems: (ViewToken & { section?: Section })[] }) =>
      setFirstKey(first?.section ? keyOf(first.section) : null),
    [keyOf],
  );
  const onListHeaderLayout = useCallback(({ nativeEvent }: LayoutChangeEvent) => {
    headerHeight.current = nativeEvent.layout.height;
  }, []);

  return {
    sectionListProps: {
      onScroll,
      onViewableItemsChanged,
      scrollEventThrottle: EVERY_FRAME_MS,
      viewabilityConfig: ANY_PART,
    },
    isSectionSticky: (section: Section) => isPastHeader && firstKey === keyOf(section),
    onListHeaderLayout,
  };
}
