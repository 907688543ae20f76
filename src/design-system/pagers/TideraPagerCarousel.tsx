import { Children, type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  scrollTo,
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { Layout } from '@/constants/Layout';
import { useAppWasForegrounded } from '@/lib/hooks/useAppState';
import { useIsDrawn } from '@/lib/hooks/useIsDrawn';
import { useReducedMotion } from '@/lib/hooks/useReducedMotion';
import { usePersistedBoolean } from '@/lib/persisted-state/usePersistedBoolean';
import { followPagerScroll } from '@/platform/pagerScroll';
import { Reachable } from '@/platform/Reachable';

import { Pagination } from './Pagination';
import { peek } from './peek';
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
  const [isRevealSeen, setIsRevealSeen] = usePersistedBoolean(`${persistenceKey}revealSeen`, false);
  const [startPage] = useState(storedPage ?? defaultPage);
  const startOffset = startPage * PAGE;
  // The first frame does without the pages that nobody sees yet.
  const isDrawn = useIsDrawn();
  const hasScrolled = useRef(storedPage !== null);
  const isMotionReduced = useReducedMotion();
  const mayReveal = showRevealAnimation && !isRevealSeen && !isMotionReduced;

  const view = useAnimatedRef<Animated.ScrollView>();
  const scrollOffset = useSharedValue(startOffset);
  /** Moves the pager while no finger does. */
  const revealOffset = useSharedValue(startOffset);
  const isUserScrolling = useSharedValue(false);

  const settle = useCallback(
    (page: number) => {
      if (page !== defaultPage) hasScrolled.current = true;
      recordChoice(page);
    },
    [defaultPage, recordChoice],
  );

  const latestSettle = useRef(settle);
  useEffect(() => {
    latestSettle.current = settle;
  });
  useEffect(
    () =>
      followPagerScroll(view.current, startOffset, {
        begin() {
          isUserScrolling.set(true);
          cancelAnimation(revealOffset);
        },
        rest(offset) {
          isUserScrolling.set(false);
          latestSettle.current(Math.round(offset / PAGE));
        },
      }),
    [isUserScrolling, revealOffset, startOffset, view],
  );

  const onScroll = useAnimatedScrollHandler({
    onScroll: ({ contentOffset, layoutMeasurement }) => {
      // Behind another screen a browser gives the pager no size, and no place either.
      if (layoutMeasurement.width === 0) return;
      scrollOffset.set(contentOffset.x);
      if (isUserScrolling.value) revealOffset.set(contentOffset.x);
    },
    onBeginDrag: () => {
      isUserScrolling.set(true);
      cancelAnimation(revealOffset);
    },
    onMomentumEnd: ({ contentOffset }) => {
      if (!isUserScrolling.value) return;
      isUserScrolling.set(false);
      // A screen's width in points need not be a whole number, so the offset is not exactly a page.
      scheduleOnRN(settle, Math.round(contentOffset.x / PAGE));
    },
  });
  const shownPage = useShownPage(scrollOffset);
  useAnimatedReaction(
    () => (isUserScrolling.value ? undefined : revealOffset.value),
    (offset, last) => {
      if (offset !== undefined && last !== undefined && offset !== last) scrollTo(view, offset, 0, false);
    },
  );

  const markRevealSeen = useCallback(() => setIsRevealSeen(true), [setIsRevealSeen]);
  const playHint = useCallback(() => {
    const home = defaultPage * PAGE;
    revealOffset.set(home);
    revealOffset.set(peek(home, home + PAGE, markRevealSeen));
  }, [defaultPage, markRevealSeen, revealOffset]);
  const cameBack = useAppWasForegrounded();
  const isArmedAtStart = useRef(true);
  useEffect(() => {
    const isTurn = isArmedAtStart.current || cameBack;
    isArmedAtStart.current = false;
    if (isTurn && mayReveal && !hasScrolled.current) playHint();
  }, [cameBack, mayReveal, playHint]);

  const pressDot = (page: number) => {
    recordChoice(page);
    hasScrolled.current = true;
    revealOffset.set(withTiming(page * PAGE, { duration: 300, easing: Easing.out(Easing.ease) }));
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
