/*
 * Animates its children in on mount, from transparent and 10 lower to their place in 200 ms;
 * halfway they are 5 lower at half opacity.
 */
import { type PropsWithChildren, useEffect } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

/** Fades in and comes up a little when it appears. */
export function RiseIn({ children }: PropsWithChildren) {
  const shown = useSharedValue(0);
  useEffect(() => shown.set(withTiming(1, { duration: 200 })), [shown]);
  const look = useAnimatedStyle(() => ({
    opacity: shown.value,
    transform: [{ translateY: 10 * (1 - shown.value) }],
  }));
  return <Animated.View style={look}>{children}</Animated.View>;
}
