/*
 * Computes where the selector stands and turns touches into a chosen index. Gesture callbacks run
 * on the UI thread, move shared values there and schedule React state and the choice on the RN
 * thread. The choice comes back as selectedIndex, and the effect then springs the selector to it.
 * isDragging keeps that effect from pulling the selector away from a finger.
 */
import { selectionAsync } from 'expo-haptics';
import { useEffect, useMemo, useRef, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import {
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** Between the track's edge and the segments. */
export const PADDING = 2;
const SPRING_CONFIG = { damping: 20, stiffness: 300, mass: 0.5 };
const POP_SPRING = { damping: 15, stiffness: 200, mass: 1 };

interface SegmentSelector {
  count: number;
  selectedIndex: number;
  trackWidth: number;
  onChoose: (index: number) => void;
}

/** Moves the selector of a segmented control to the chosen segment, and under a finger that drags it. */
export function useSegmentSelector({ count, selectedIndex, trackWidth, onChoose }: SegmentSelector) {
  const [pressedIndex, setPressedIndex] = useState(-1);
  // A track of 304 with three segments gives (304 - 4) / 3 = 100.
  const segment = (trackWidth - 2 * PADDING) / count;

  const selectorX = useSharedValue(0);
  const selectorScale = useSharedValue(1);
  const selectorOpacity = useSharedValue(0);
  const isDragging = useSharedValue(false);
  const isPlaced = useRef(false);

  useEffect(() => {
    if (trackWidth <= 0 || isDragging.value) return;
    const x = PADDING + selectedIndex * segment;
    // The first placement jumps and fades in, so the selector is not seen sliding in from 0; later
    // ones spring and pop.
    if (isPlaced.current) {
      selectorX.set(withSpring(x, SPRING_CONFIG));
      selectorScale.set(withSequence(withTiming(1.1, { duration: 200 }), withSpring(1, POP_SPRING)));
    } else {
      isPlaced.current = true;
      selectorX.set(x);
      selectorOpacity.set(withTiming(1, { duration: 100, reduceMotion: ReduceMotion.Never }));
    }
  }, [isDragging, segment, selectedIndex, selectorOpacity, selectorScale, selectorX, trackWidth]);

  // Holds the newest callback, so an inline onChoose does not rebuild the gesture on each render.
  const latestOnChoose = useRef(onChoose);
  useEffect(() => {
    latestOnChoose.current = onChoose;
  });

  const gesture = useMemo(() => {
    const indexAt = (x: number) => {
      'worklet';
      // With three segments of 100, x = 215 gives 2; -30 and 310 fall outside and are clamped to 0
      // and 2.
      return Math.max(0, Math.min(count - 1, Math.floor((x - PADDING) / segment)));
    };
    const choose = (index: number) => {
      latestOnChoose.current(index);
      void selectionAsync();
    };
    const follow = (x: number) => {
      'worklet';
      const last = PADDING + (count - 1) * segment;
      // Centres the selector under the finger within the track: with the same sizes, x = 120 gives
      // 70 and x = 290 stops at 202.
      selectorX.set(Math.max(PADDING, Math.min(x - segment / 2, last)));
      scheduleOnRN(setPressedIndex, indexAt(x));
    };
    const isReady = trackWidth > 0 && count > 0;
    const tap = Gesture.Tap()
      .enabled(isReady)
      .onBegin(({ x }) => scheduleOnRN(setPressedIndex, indexAt(x)))
      .onEnd(({ x }) => scheduleOnRN(choose, indexAt(x)))
      .onFinalize(() => scheduleOnRN(setPressedIndex, -1));
    const pan = Gesture.Pan()
      .enabled(isReady)
      .activeOffsetX([-10, 10])
      .onStart(({ x }) => {
        isDragging.set(true);
        follow(x);
      })
      .onUpdate(({ x }) => follow(x))
      .onEnd(({ x }) => {
        isDragging.set(false);
        selectorX.set(withSpring(PADDING + indexAt(x) * segment, SPRING_CONFIG));
        scheduleOnRN(choose, indexAt(x));
      })
      .onFinalize(() => {
        isDragging.set(false);
        scheduleOnRN(setPressedIndex, -1);
      });
    // Whichever activates first cancels the other, so one touch does not choose twice.
    return Gesture.Race(pan, tap);
  }, [count, isDragging, segment, selectorX, trackWidth]);

  // The translation comes before the scale, so the pop does not stretch the distance.
  const selectorStyle = useAnimatedStyle(() => ({
    opacity: selectorOpacity.value,
    transform: [{ translateX: selectorX.value }, { scale: selectorScale.value }],
  }));

  return { gesture, pressedIndex, segment, selectorStyle };
}
