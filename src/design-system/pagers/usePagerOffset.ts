import { useEffect, useRef } from 'react';
import type Animated from 'react-native-reanimated';
import {
  cancelAnimation,
  scrollTo,
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { followPagerScroll } from '@/platform/pagerScroll';

interface Options {
  startOffset: number;
  pageWidth: number;
  /** A finger has brought the pager to this page. */
  onRest: (page: number) => void;
}

/** Where a pager stands, moved by a finger or by the animation of `ownOffset`. A finger ends the animation. */
export function usePagerOffset({ startOffset, pageWidth, onRest }: Options) {
  const view = useAnimatedRef<Animated.ScrollView>();
  const scrollOffset = useSharedValue(startOffset);
  const ownOffset = useSharedValue(startOffset);
  const isUserScrolling = useSharedValue(false);

  const latestOnRest = useRef(onRest);
  useEffect(() => {
    latestOnRest.current = onRest;
  });
  useEffect(
    () =>
      followPagerScroll(view.current, startOffset, {
        begin() {
          isUserScrolling.set(true);
          cancelAnimation(ownOffset);
        },
        rest(offset) {
          isUserScrolling.set(false);
          latestOnRest.current(Math.round(offset / pageWidth));
        },
      }),
    [isUserScrolling, ownOffset, pageWidth, startOffset, view],
  );

  const onScroll = useAnimatedScrollHandler({
    onScroll: ({ contentOffset, layoutMeasurement }) => {
      // Behind another screen a browser gives the pager no size, and no place either.
      if (layoutMeasurement.width === 0) return;
      scrollOffset.set(contentOffset.x);
      if (isUserScrolling.value) ownOffset.set(contentOffset.x);
    },
    onBeginDrag: () => {
      isUserScrolling.set(true);
      cancelAnimation(ownOffset);
    },
    onMomentumEnd: ({ contentOffset }) => {
      if (!isUserScrolling.value) return;
      isUserScrolling.set(false);
      // A screen's width in points need not be a whole number, so the offset is not exactly a page.
      scheduleOnRN(onRest, Math.round(contentOffset.x / pageWidth));
    },
  });
  useAnimatedReaction(
    () => (isUserScrolling.value ? undefined : ownOffset.value),
    (offset, last) => {
      if (offset !== undefined && last !== undefined && offset !== last) scrollTo(view, offset, 0, false);
    },
  );
  return { view, onScroll, scrollOffset, ownOffset };
}
