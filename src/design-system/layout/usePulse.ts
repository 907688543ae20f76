import type { CSSAnimationProperties } from 'react-native-reanimated';

import { useReducedMotion } from '@/lib/hooks/useReducedMotion';

import { useIsShown } from './useIsShown';

interface Look {
  opacity?: number;
  transform?: ({ scale: number } | { scaleY: number } | { translateX: number })[];
}

/**
 * The style of an `Animated.View` that goes from one look to another and back, `halfMs` each way. The phone and the
 * browser draw it without the app's script, and it stands still while its screen is out of sight. When the phone asks
 * for less motion, only what fades goes on.
 */
export function usePulse(from: Look, to: Look, halfMs: number): Look | CSSAnimationProperties {
  const isStill = useReducedMotion() && !!from.transform;
  const isShown = useIsShown();
  if (isStill) return from;
  return {
    animationName: { from, to },
    animationDirection: 'alternate',
    animationDuration: halfMs,
    animationIterationCount: 'infinite',
    animationPlayState: isShown ? 'running' : 'paused',
    animationTimingFunction: 'ease-in-out',
  };
}
