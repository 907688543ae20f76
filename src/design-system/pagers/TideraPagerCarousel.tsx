/*
 * Shows pages side by side, remembers the chosen one and can hint that there are more. A finger's
 * move comes back from `usePagerOffset` through `settle`, while a dot writes to `ownOffset`, which
 * the same hook turns into scrolling. Both ways record the choice and share `wasMoved`, which
 * keeps `usePagerHint` from playing. `scrollOffset` follows either movement and drives the dots
 * and the page that counts as shown.
 */
import { Children, type ReactNode, useCallback, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { Easing, withTiming } from 'react-native-reanimated';

import { Layout } from '@/constants/Layout';
import { useIsDrawn } from '@/lib/hooks/useIsDrawn';
import { Reachable } from '@/platform/Reachable';

import { Pagination } from './Pagination';
import { usePagerHint } from './usePagerHint';
import { usePagerOffset } from './usePagerOffset';
import { useRecordedPage } from './useRecordedPage';
import { useShownPage } from './useShownPage';

const PAGE = Layout.screen.width;

interface TideraPagerCarouselProps {
  children: ReactNode;
  /** Under it the page that the member chose is remembered. */
  persistenceKey: string;
  defaultPage?: number;
  /** Lets the pager show once that there is more to swipe to. */
  showRevealAnimation?: boolean;
  showPagination?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Prefix of the events that `useRecordedPage` sends.
   */
  analyticsEventName?: string;
}

/** Pages as wide as the screen. It opens on the page that the member chose last. */
export function TideraPagerCarousel({
  children,
  persistenceKey,
  defaultPage = 0,
  showRevealAnimation = true,
  showPagination = true,
  style,
  analyticsEventName = 'Tidera Pager Carousel',
}: TideraPagerCarouselProps) {
  const pages = Children.toArray(children);
  const { storedPage, recordChoice } = useRecordedPage(persistenceKey, defaultPage, analyticsEventName);
  // Kept from the first render, because `storedPage` changes with each recorded choice and the
  // start offset must not move along with it. A stored 0 counts as a choice too.
  const [startPage] = useState(storedPage ?? defaultPage);
  const startOffset = startPage * PAGE;
  // The first frame does without the pages that nobody sees yet.
  const isDrawn = useIsDrawn();
  // A ref, so the hint's effect reads the present value and a change causes no render.
  const wasMoved = useRef(storedPage !== null);
  const settle = useCallback(
    (page: number) => {
      // Coming to rest on the default page leaves the flag as it is: after a swipe away and back
      // it stays true.
      if (page !== defaultPage) wasMoved.current = true;
      recordChoice(page);
    },
    [defaultPage, recordChoice],
  );
  const { onScroll, ownOffset, scrollOffset, view } = usePagerOffset({
    startOffset,
    pageWidth: PAGE,
    onRest: settle,
  });
  const shownPage = useShownPage(scrollOffset);
  // The hint leans from the default page, which is also the start page whenever it may play: with
  // a stored page `wasMoved` is true from the beginning.
  usePagerHint({
    isWanted: showRevealAnimation,
    persistenceKey,
    home: defaultPage * PAGE,
    pageWidth: PAGE,
    offset: ownOffset,
    wasMoved,
  });

  const pressDot = (page: number) => {
    // Recorded here because `usePagerOffset` reports the end of a scroll only when a finger began
    // it.
    recordChoice(page);
    wasMoved.current = true;
    // Takes the place of a hint that is still running, whose end then does not count as finished,
    // so it is not marked as seen.
    ownOffset.set(withTiming(page * PAGE, { duration: 300, easing: Easing.out(Easing.ease) }));
  };

  return (
    <View style={[styles.pager, style]}>
      <Animated.ScrollView
        contentOffset={{ x: startOffset, y: 0 }}
        horizontal
        onScroll={onScroll}
        pagingEnabled
        ref={view}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}>
        {pages.map((page, index) => (
          <Reachable key={index} style={styles.page} when={index === shownPage}>
            {(isDrawn || index === startPage) && page}
          </Reachable>
        ))}
      </Animated.ScrollView>
      {showPagination && (
        <Pagination
          onPressItem={pressDot}
          scrollX={scrollOffset}
          style={styles.dots}
          totalItems={pages.length}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  pager: { marginBottom: 16 },
  page: { width: PAGE },
  dots: { alignSelf: 'center', justifyContent: 'center' },
});
