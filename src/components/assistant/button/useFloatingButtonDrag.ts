import { useCallback, useEffect, useMemo, useRef } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';

import type { FabCornerPosition } from '@/data/assistant/useAssistantStore';

import { type ButtonSpace, findNearestCorner, getCorners, keepInSpace } from './corners';

const SPRING_CONFIG = { damping: 15, stiffness: 150, mass: 1 };

interface Options {
  /** Of the screen that the button floats over. */
  screen: { width: number; height: number };
  size: number;
  /** Between the button and the tab bar. */
  cornerPadding: number;
  initialCorner?: FabCornerPosition;
  /** Hears the corner to which a release has carried the button. */
  onPositionChange?: (place: { x: number; y: number }) => void;
}

/** Lets a button be dragged and spring to a corner, all on the animation thread. */
export function useFloatingButtonDrag({
  screen: { width, height },
  size,
  cornerPadding,
  initialCorner = 'bottom-right',
  onPositionChange,
}: Options) {
  const { top, bottom, left, right } = useSafeAreaInsets();
  const space = useMemo<ButtonSpace>(
    () => ({ width, height, top, bottom, left, right, size, cornerPadding }),
    [width, height, top, bottom, left, right, size, cornerPadding],
  );
  const corners = useMemo(() => getCorners(space), [space]);
  const start = corners.find(({ position }) => position === initialCorner) ?? corners.at(-1);
  const translateX = useSharedValue(start?.x ?? 0);
  const translateY = useSharedValue(start?.y ?? 0);
  const isDragging = useSharedValue(false);
  const startPosition = useSharedValue({ x: 0, y: 0 });
  const latest = useRef(onPositionChange);
  useEffect(() => {
    latest.current = onPositionChange;
  });
  const report = useCallback((x: number, y: number) => latest.current?.({ x, y }), []);

  // Another size of the screen moves the corners, and the button goes along.
  useEffect(() => {
    const nearest = findNearestCorner(corners, translateX.get(), translateY.get());
    if (!nearest) return;
    translateX.set(withSpring(nearest.x, SPRING_CONFIG));
    translateY.set(withSpring(nearest.y, SPRING_CONFIG));
  }, [corners, translateX, translateY]);

  const panGesture = useMemo(
    () =>
      Gesture.Pan()
        .onStart(() => {
          isDragging.set(true);
          startPosition.set({ x: translateX.get(), y: translateY.get() });
        })
        .onUpdate(({ translationX, translationY }) => {
          const from = startPosition.get();
          const place = keepInSpace(space, from.x + translationX, from.y + translationY);
          translateX.set(place.x);
          translateY.set(place.y);
        })
        .onEnd(() => {
          const nearest = findNearestCorner(corners, translateX.get(), translateY.get());
          if (!nearest) return;
          const { x, y } = nearest;
          translateX.set(withSpring(x, SPRING_CONFIG));
          translateY.set(withSpring(y, SPRING_CONFIG, () => scheduleOnRN(report, x, y)));
        })
        .onFinalize(() => isDragging.set(false)),
    [corners, isDragging, report, space, startPosition, translateX, translateY],
  );
  const animatedStyle = useAnimatedStyle(() => ({
    transform: [
      { translateX: translateX.get() },
      { translateY: translateY.get() },
      { scale: withSpring(isDragging.get() ? 1.05 : 1) },
    ],
  }));
  return { panGesture, animatedStyle, corners };
}
