import { useEffect } from 'react';
import {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

const IN_OUT = Easing.inOut(Easing.ease);
const OUT = Easing.out(Easing.ease);
const REST_MS = 250;

/** Back and forth, for ever. */
const swing = (value: SharedValue<number>, target: number, duration: number) =>
  value.set(withRepeat(withTiming(target, { duration, easing: IN_OUT }), -1, true));
const rest = (value: SharedValue<number>, target: number, duration = REST_MS) =>
  value.set(withTiming(target, { duration, easing: OUT }));

/** A badge that breathes while it is visible. */
export function useBadgeAnimation(visible: boolean) {
  const scale = useSharedValue(1);
  const opacity = useSharedValue(0);
  const glow = useSharedValue(0);
  useEffect(() => {
    rest(opacity, visible ? 1 : 0, visible ? 400 : REST_MS);
    if (visible) {
      swing(scale, 1.06, 2000);
      swing(glow, 0.8, 2000);
    } else {
      rest(scale, 1);
      rest(glow, 0);
    }
  }, [glow, opacity, scale, visible]);
  return {
    badgeAnimatedStyle: useAnimatedStyle(() => ({
      opacity: opacity.get(),
      transform: [{ scale: scale.get() }],
    })),
    badgeGlowStyle: useAnimatedStyle(() => ({
      opacity: 0.3 * glow.get(),
      transform: [{ scale: 1.15 }],
    })),
  };
}

/** A ring that grows out of its place and fades, again and again. */
export function usePulseRingAnimation(active: boolean) {
  const scale = useSharedValue(1);
  const opacity = useSharedValue(0);
  useEffect(() => {
    if (active) {
      const grow = { duration: 1200, easing: Easing.out(Easing.cubic) };
      const restart = { duration: 0 };
      scale.set(withRepeat(withSequence(withTiming(1, restart), withTiming(1.35, grow)), -1));
      opacity.set(withRepeat(withSequence(withTiming(0.6, restart), withTiming(0, grow)), -1));
    } else {
      rest(scale, 1, 200);
      rest(opacity, 0, 200);
    }
  }, [active, opacity, scale]);
  return {
    pulseRingStyle: useAnimatedStyle(() => ({
      opacity: opacity.get(),
      transform: [{ scale: scale.get() }],
    })),
  };
}

/** A ring that turns while something loads. */
export function useLoadingIndicatorAnimation(loading: boolean) {
  const turn = useSharedValue(0);
  const opacity = useSharedValue(0);
  const glow = useSharedValue(0);
  useEffect(() => {
    rest(opacity, loading ? 1 : 0, loading ? 400 : REST_MS);
    if (loading) {
      turn.set(withRepeat(withTiming(360, { duration: 1000, easing: Easing.linear }), -1));
      swing(glow, 0.6, 1500);
    } else {
      rest(turn, 0);
      rest(glow, 0);
    }
  }, [glow, loading, opacity, turn]);
  return {
    loadingAnimatedStyle: useAnimatedStyle(() => ({
      opacity: opacity.get(),
      transform: [{ rotate: `${turn.get()}deg` }],
    })),
    loadingGlowStyle: useAnimatedStyle(() => ({
      opacity: 0.3 * glow.get(),
      transform: [{ rotate: `${turn.get()}deg` }, { scale: 1.15 }],
    })),
  };
}
