import { Children, type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { Layout } from '@/constants/Layout';
import { followPagerScroll } from '@/platform/pagerScroll';
import { Reachable } from '@/platform/Reachable';

const PAGE = Layout.screen.width;
/** A screen's width in points need not be a whole number, so a page at rest lies near its place. */
const AT_REST = 0.02;

interface SwipePagerProps {
  children: ReactNode;
  /** The page to show. Another one is scrolled to. */
  page: number;
  /** Hears of each page that comes to rest after a move, whoever has moved it. */
  onSettle: (page: number) => void;
  /** Follows every movement, in pages. */
  position?: SharedValue<number>;
}

/** Pages as wide as the screen, to swipe through. Only the one that is shown and its neighbours are drawn. */
export function SwipePager({ children, onSettle, page, position }: SwipePagerProps) {
  const view = useAnimatedRef<Animated.ScrollView>();
  const [startPage] = useState(page);
  const ownPosition = useSharedValue(startPage);
  const at = position ?? ownPosition;
  const settled = useRef(startPage);
  /** The page that was asked for. Until it is there, the pages in between do not count. */
  const target = useRef<number>(undefined);
  const latest = useRef({ onSettle, page });
  useEffect(() => {
    latest.current = { onSettle, page };
  });

  const rest = useCallback((place: number) => {
    if (target.current !== undefined && target.current !== place) return;
    target.current = undefined;
    // A finger can bring back the page from which another one was asked for.
    if (settled.current === place && latest.current.page === place) return;
    settled.current = place;
    latest.current.onSettle(place);
  }, []);
  const grab = useCallback(() => {
    target.current = undefined;
  }, []);
  const goTo = useCallback(
    (place: number, animated: boolean) => {
      if (settled.current === place && target.current === undefined) return;
      target.current = place;
      view.current?.scrollTo({ x: place * PAGE, animated });
    },
    [view],
  );
  useEffect(() => goTo(page, true), [goTo, page]);
  useEffect(
    () => followPagerScroll(view.current, startPage * PAGE, { begin: grab, rest: () => {} }),
    [grab, startPage, view],
  );

  const onScroll = useAnimatedScrollHandler({
    onBeginDrag: () => scheduleOnRN(grab),
    onScroll: ({ contentOffset, layoutMeasurement }) => {
      // Behind another screen a browser gives the pages no size, and no place either.
      if (layoutMeasurement.width > 0) at.set(contentOffset.x / PAGE);
    },
  });
  useAnimatedReaction(
    () => {
      const nearest = Math.round(at.value);
      return Math.abs(at.value - nearest) < AT_REST ? nearest : undefined;
    },
    (place, last) => {
      if (place !== undefined && place !== last) scheduleOnRN(rest, place);
    },
  );

  return (
    <Animated.ScrollView
      contentContainerStyle={styles.pages}
      contentOffset={{ x: startPage * PAGE, y: 0 }}
      horizontal
      // What was asked for behind another screen is made up for. A browser tells of its layout late.
      onLayout={() => goTo(latest.current.page, false)}
      onScroll={onScroll}
      pagingEnabled
      ref={view}
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={false}
      style={styles.pager}>
      {Children.map(children, (content, index) => (
        <Reachable style={styles.page} when={index === page}>
          {Math.abs(index - page) <= 1 && content}
        </Reachable>
      ))}
    </Animated.ScrollView>
  );
}

const styles = StyleSheet.create({
  pager: { flex: 1 },
  pages: { height: '100%' },
  page: { height: '100%', width: PAGE },
});
