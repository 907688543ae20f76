/*
 * Drives a sheet with three shared values: `entered` for coming and going, `dragged` for the
 * finger and `dim` for the backdrop. A change of `isVisible` starts the animations, and `onShown`
 * or `onGone` follows only when one runs to its end. The pan and the content's scroll work at the
 * same time, with `scrollOffset` deciding which of them moves things. The returned gestures,
 * styles and `onLayout` belong on one and the same sheet.
 */
import { useCallback, useEffect, useMemo, useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import {
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const ENTER = { duration: 300, dampingRatio: 1 };
const EXIT = { duration: 200, easing: Easing.in(Easing.quad) };
/** A release past this part of the height, or faster than this many points a second, is a swipe. */
const SWIPE_PART = 1 / 3;
const SWIPE_SPEED = 800;
/**
 * An upward pull of 40 points lifts the sheet by only 6.
 */
const RESISTANCE = 0.15;

interface SheetMotion {
  isVisible: boolean;
  screenHeight: number;
  onShown?: () => void;
  onGone?: () => void;
  onSwipe?: () => void;
}

/** Moves a sheet in and out and lets it follow the finger, all on the animation thread. */
export function useSheetMotion({ isVisible, screenHeight, ...handlers }: SheetMotion) {
  // Holds the newest props, so the report callbacks keep their identity and the gestures are not
  // rebuilt on each render.
  const latest = useRef({ isVisible, ...handlers });
  useEffect(() => {
    latest.current = { isVisible, ...handlers };
  });

  const height = useSharedValue(screenHeight);
  /** 0 below the screen, 1 in its place. */
  const entered = useSharedValue(0);
  const dim = useSharedValue(0);
  const dragged = useSharedValue(0);

  const reportShown = useCallback(() => latest.current.onShown?.(), []);
  const reportGone = useCallback(() => latest.current.onGone?.(), []);
  const reportSwipe = useCallback(() => {
    // The caller needs a render to turn `isVisible` off, hence the short wait before the check
    // below.
    latest.current.onSwipe?.();
    // A caller that keeps the sheet gets it back in its place.
    setTimeout(() => {
      if (latest.current.isVisible) dragged.set(withSpring(0, ENTER));
    }, 50);
  }, [dragged]);

  // Starts false, so a sheet mounted hidden neither animates out nor reports `onGone`.
  const wasVisible = useRef(false);
  useEffect(() => {
    if (isVisible === wasVisible.current) return;
    wasVisible.current = isVisible;
    dim.set(withTiming(isVisible ? 1 : 0, { duration: EXIT.duration, reduceMotion: ReduceMotion.Never }));
    if (isVisible) {
      // Clears what an earlier swipe left behind. The way out does not reset it, so a swiped sheet
      // leaves from where the finger let go.
      dragged.set(0);
      entered.set(withSpring(1, ENTER, (finished) => finished && scheduleOnRN(reportShown)));
    } else {
      // `finished` is false when a new animation takes over, so reopening midway does not report
      // the sheet as gone.
      entered.set(withTiming(0, EXIT, (finished) => finished && scheduleOnRN(reportGone)));
    }
  }, [isVisible, dim, dragged, entered, reportGone, reportShown]);

  const scrollOffset = useSharedValue(0);
  /** Where the finger was when the content, at its top, handed over to the sheet. */
  const grip = useSharedValue(0);
  const { pan, scroll } = useMemo(() => {
    const content = Gesture.Native();
    const sheet = Gesture.Pan()
      .activeOffsetY([-10, 10])
      .failOffsetX([-20, 20])
      .simultaneousWithExternalGesture(content)
      .onStart(() => grip.set(0))
      .onChange(({ translationY }) => {
        // While the content is scrolled, the sheet stays and the grip follows the finger. If the
        // content reaches its top at 120, a finger at 150 has moved the sheet by 30, without a
        // jump.
        if (scrollOffset.value > 0) return grip.set(translationY);
        const distance = translationY - grip.value;
        dragged.set(distance > 0 ? distance : distance * RESISTANCE);
      })
      .onEnd(({ velocityY }) => {
        // For a height of 600, a release beyond 200 counts, and so does a shorter downward drag
        // that is fast enough.
        const isSwipe =
          dragged.value > height.value * SWIPE_PART || (dragged.value > 0 && velocityY > SWIPE_SPEED);
        if (isSwipe) scheduleOnRN(reportSwipe);
        else dragged.set(withSpring(0, ENTER));
      })
      .onFinalize((_, isDone) => {
        // A gesture that was cancelled or failed never reaches a normal end, so the sheet is sent
        // back here.
        if (!isDone) dragged.set(withSpring(0, ENTER));
      });
    return { pan: sheet, scroll: content };
  }, [dragged, grip, height, reportSwipe, scrollOffset]);

  const sheetStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: (1 - entered.value) * height.value + dragged.value }],
  }));
  // Fades with the drag: 150 down on a height of 600 leaves three quarters. Upward pulls count as
  // 0, so they cannot brighten it.
  const backdropStyle = useAnimatedStyle(() => ({
    opacity: dim.value * (1 - Math.max(0, dragged.value) / height.value),
  }));
  // A height of 0 becomes 1, because the backdrop's opacity divides by it.
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => height.set(nativeEvent.layout.height || 1);

  return { pan, scroll, scrollOffset, sheetStyle, backdropStyle, onLayout };
}
