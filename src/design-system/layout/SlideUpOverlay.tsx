import { Fragment, type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { Animation } from '@/design-system/press/Animation';
import { useTheme } from '@/design-system/theme/useTheme';

const MOTION = { duration: 300, easing: Animation.Ease.InOutCubic };

interface SlideUpOverlayProps {
  /** Without any the overlay slides away, still showing what it showed. */
  children: ReactNode;
  /** How much of the screen stays free above it. */
  topInset?: number;
  /** What is shown from the start is in its place at once. */
  startsInPlace?: boolean;
  /** Another panel lies over it, which alone a screen reader shall tell. */
  isCovered?: boolean;
}

/** Covers its parent with a panel that slides in from below. */
export function SlideUpOverlay({
  children,
  topInset = 0,
  startsInPlace = false,
  isCovered = false,
}: SlideUpOverlayProps) {
  const { background } = useTheme().colors;
  const distance = useWindowDimensions().height - topInset;
  const isShown = !!children;
  const [isPresent, setIsPresent] = useState(isShown);
  if (isShown && !isPresent) setIsPresent(true);
  // What opens while the last content still slides away begins anew, and keeps nothing of it.
  const [opening, setOpening] = useState({ count: 0, isShown });
  if (isShown !== opening.isShown) setOpening({ count: opening.count + Number(isShown), isShown });
  const lastShown = useRef<ReactNode>(null);
  useEffect(() => {
    if (children) lastShown.current = children;
  }, [children]);

  const place = useSharedValue(startsInPlace && isShown ? 1 : 0);
  useEffect(() => {
    const leave = () => setIsPresent(false);
    place.set(
      withTiming(isShown ? 1 : 0, MOTION, (finished) => {
        if (finished && !isShown) scheduleOnRN(leave);
      }),
    );
  }, [isShown, place]);
  const motion = useAnimatedStyle(() => ({ transform: [{ translateY: (1 - place.get()) * distance }] }));

  if (!isPresent) return null;
  return (
    <Animated.View
      accessibilityViewIsModal={isShown}
      aria-hidden={isCovered || !isShown}
      pointerEvents={isShown ? 'auto' : 'none'}
      style={[
        StyleSheet.absoluteFill,
        { backgroundColor: background.primary, elevation: 10, top: topInset },
        motion,
      ]}>
      <Fragment key={opening.count}>{isShown ? children : lastShown.current}</Fragment>
    </Animated.View>
  );
}
