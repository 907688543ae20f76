/*
 * Lays a white sheet over its parent and swings its opacity between two values until it unmounts.
 * Touches pass through to what lies beneath.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  cancelAnimation,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import { Animation } from '@/design-system/press/Animation';
import { useTheme } from '@/design-system/theme/useTheme';

/**
 * Times one direction only: up and back again takes 2000 ms.
 */
const PULSE = {
  duration: 1000,
  easing: Animation.Ease.InOutQuartz,
  // A change of light moves nothing.
  reduceMotion: ReduceMotion.Never,
};

/** A slow breath of light over its parent: something is going on here. */
export function PulsingBackgroundOverlayEffect({ fromOpacity = 0, toOpacity = 0.025 }) {
  const { white } = useTheme().colors;
  const opacity = useSharedValue(fromOpacity);
  useEffect(() => {
    // The swing runs between the value it finds and its target, so the start must be set first.
    opacity.set(fromOpacity);
    // -1 repeats without end, and `true` reverses every other run instead of jumping back.
    opacity.set(withRepeat(withTiming(toOpacity, PULSE), -1, true, undefined, ReduceMotion.Never));
    // An endless animation has to be stopped by hand.
    return () => cancelAnimation(opacity);
  }, [fromOpacity, opacity, toOpacity]);
  const pulse = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return (
    <Animated.View
      pointerEvents="none"
      style={[StyleSheet.absoluteFill, { backgroundColor: white }, pulse]}
    />
  );
}
