/*
 * Draws a block that fades in and out without end until it unmounts. An effect starts the loop on
 * a shared opacity, and the animated style reads it, so the pulse needs no renders.
 */
import { useEffect } from 'react';
import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { useTheme } from '@/design-system/theme/useTheme';

const FAINTEST = 0.1;
const STRONGEST = 0.95;
const { Never } = ReduceMotion;
/**
 * One way takes 600 milliseconds, so a full pulse takes 1200. `Never` keeps it going under the
 * system's reduced motion setting, and the repeat and the delay are given it as well.
 */
const PULSE = { duration: 600, easing: Easing.inOut(Easing.ease), reduceMotion: Never };

interface SkeletonProps {
  /** Milliseconds before it begins to pulse. */
  delay?: number;
  width?: DimensionValue;
  height?: DimensionValue;
  radius?: number;
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** Stands in for what is still loading. */
export function Skeleton({
  delay = 0,
  width = '100%',
  height = '100%',
  radius = 0,
  backgroundColor,
  style,
}: SkeletonProps) {
  const { colors, dark } = useTheme();
  const color = dark ? colors.white + HexOpacity.percent15 : colors.black + HexOpacity.percent10;
  const opacity = useSharedValue(FAINTEST);
  const pulse = useAnimatedStyle(() => ({ opacity: opacity.value }));

  useEffect(() => {
    // A changed `delay` restarts the effect, and the block waits at its faintest instead of
    // wherever the last pulse stopped.
    opacity.set(FAINTEST);
    opacity.set(
      withDelay(delay, withRepeat(withTiming(STRONGEST, PULSE), -1, true, undefined, Never), Never),
    );
    // An endless repeat does not stop by itself, so it is cancelled before a restart and on
    // unmount.
    return () => cancelAnimation(opacity);
  }, [delay, opacity]);

  return (
    <Animated.View
      accessibilityElementsHidden
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      style={[
        { backgroundColor: backgroundColor ?? color, borderRadius: radius, height, width },
        pulse,
        style,
      ]}
    />
  );
}
