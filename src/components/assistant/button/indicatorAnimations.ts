import { useEffect } from 'react';
import {
  cubicBezier,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import { useLoop, usePulse } from '@/design-system/layout/usePulse';
import { useReducedMotion } from '@/lib/hooks/useReducedMotion';

const OUT_CUBIC = cubicBezier(0.33, 1, 0.68, 1);
const HIDDEN = { opacity: 0 };

// The badge and the waves stay for as long as there is something new, so they must cost the app's script nothing.

/** A badge that breathes while it is visible. */
export function useBadgeAnimation(visible: boolean) {
  const breath = usePulse({ transform: [{ scale: 1 }] }, { transform: [{ scale: 1.06 }] }, 2000);
  const glow = usePulse(HIDDEN, { opacity: 0.24 }, 2000);
  return {
    badgeAnimatedStyle: [
      {
        opacity: visible ? 1 : 0,
        transitionDuration: visible ? 400 : 250,
        transitionProperty: 'opacity' as const,
        transitionTimingFunction: 'ease-out' as const,
      },
      visible && breath,
    ],
    badgeGlowStyle: [HIDDEN, { transform: [{ scale: 1.15 }] }, visible && glow],
  };
}

/** A ring that grows out of its place and fades, again and again. */
export function usePulseRingAnimation(active: boolean) {
  const growth = useLoop(
    { from: { opacity: 0.6, transform: [{ scale: 1 }] }, to: { opacity: 0, transform: [{ scale: 1.35 }] } },
    1200,
    OUT_CUBIC,
  );
  const isStill = useReducedMotion();
  return { pulseRingStyle: [HIDDEN, active && !isStill && growth] };
}

const OUT = Easing.out(Easing.ease);
const REST = { duration: 250, easing: OUT };

/** A ring that turns while something loads. */
export function useLoadingIndicatorAnimation(loading: boolean) {
  const turn = useSharedValue(0);
  const opacity = useSharedValue(0);
  const glow = useSharedValue(0);
  useEffect(() => {
    opacity.set(withTiming(loading ? 1 : 0, { duration: loading ? 400 : 250, easing: OUT }));
    if (loading) {
      turn.set(withRepeat(withTiming(360, { duration: 1000, easing: Easing.linear }), -1));
      glow.set(withRepeat(withTiming(0.6, { duration: 1500, easing: Easing.inOut(Easing.ease) }), -1, true));
    } else {
      turn.set(withTiming(0, REST));
      glow.set(withTiming(0, REST));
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
