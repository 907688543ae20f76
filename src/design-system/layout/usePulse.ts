import type { CSSAnimationProperties } from 'react-native-reanimated';

import { useReducedMotion } from '@/lib/hooks/useReducedMotion';

import { useIsShown } from './useIsShown';

interface Look {
  opacity?: number;
  transform?: ({ scale: number } | { scaleY: number } | { translateX: number })[];
}

type Keyframes = { from: Look; '50%'?: Look; to: Look };
type Loop = Look | CSSAnimationProperties;

/**
 * The style of an `Animated.View` that goes through these looks again and again. The phone and the browser draw it without
 * the app's script, and it stands still while its screen is out of sight. When the phone asks for less motion, only what
 * fades goes on, and the rest keeps `from`.
 */
export function useLoop(
  looks: Keyframes,
  durationMs: number,
  easing: CSSAnimationProperties['animationTimingFunction'],
): Loop {
  const isStill = useReducedMotion() && !!looks.from.transform;
  const isShown = useIsShown();
  if (isStill) return looks.from;
  return {
    animationName: looks,
    animationDuration: durationMs,
    animationIterationCount: 'infinite',
    animationPlayState: isShown ? 'running' : 'paused',
    animationTimingFunction: easing,
  };
}

/** From one look to another and back, `halfMs` each way. Both ways are one round, since each end of a round wakes the browser. */
export const usePulse = (from: Look, to: Look, halfMs: number): Loop =>
  useLoop({ from, '50%': to, to: from }, 2 * halfMs, 'ease-in-out');
