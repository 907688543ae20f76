import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import {
  cancelAnimation,
  Easing,
  useAnimatedReaction,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** How many seconds of its speed a wheel runs on after it was let go. */
const COAST_S = 0.35;
const RESISTANCE = 0.3;
const EASING = Easing.out(Easing.cubic);

interface Wheel {
  count: number;
  /** The rows above the middle one. */
  half: number;
  itemHeight: number;
  startIndex: number;
  onSelect: (index: number) => void;
}

/** Turns a wheel under the finger and lets it come to rest on a row, all on the animation thread. */
export function useWheel({ count, half, itemHeight, startIndex, onSelect }: Wheel) {
  const offset = useSharedValue(startIndex * itemHeight);
  const [nearest, setNearest] = useState(startIndex);
  useAnimatedReaction(
    () => Math.round(offset.value / itemHeight),
    (row, last) => {
      if (row !== last) scheduleOnRN(setNearest, row);
    },
  );
  const latest = useRef(onSelect);
  useEffect(() => {
    latest.current = onSelect;
  });
  const report = useCallback((index: number) => latest.current(index), []);

  const { gesture, turnTo } = useMemo(() => {
    const last = (count - 1) * itemHeight;
    const glide = (index: number) => {
      'worklet';
      const target = index * itemHeight;
      const duration = Math.min(900, 200 + Math.abs(target - offset.value) * 0.8);
      offset.set(withTiming(target, { duration, easing: EASING }));
    };
    const choose = (position: number) => {
      'worklet';
      const index = Math.min(count - 1, Math.max(0, Math.round(position / itemHeight)));
      glide(index);
      scheduleOnRN(report, index);
    };
    const drag = Gesture.Pan()
      // Sooner than what lies around the wheel, such as a sheet.
      .activeOffsetY([-4, 4])
      .onBegin(() => cancelAnimation(offset))
      .onChange(({ changeY }) => {
        const isBeyond = offset.value < 0 || offset.value > last;
        offset.set(offset.value - changeY * (isBeyond ? RESISTANCE : 1));
      })
      .onEnd(({ velocityY }) => choose(offset.value - velocityY * COAST_S))
      // A finger that only stops the wheel may leave it between two rows.
      .onFinalize((_, hasTurned) => {
        if (!hasTurned) choose(offset.value);
      });
    const press = Gesture.Tap().onEnd(({ y }) => {
      const row = Math.round(offset.value / itemHeight) + Math.floor(y / itemHeight) - half;
      if (row >= 0 && row < count) choose(row * itemHeight);
    });
    return { gesture: Gesture.Exclusive(drag, press), turnTo: glide };
  }, [count, half, itemHeight, offset, report]);

  return { offset, nearest, gesture, turnTo };
}
