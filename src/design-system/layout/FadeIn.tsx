/*
 * Hands a Reanimated entering animation to an animated view, which plays it on mounting, even
 * where the system asks for less motion.
 */
import type { PropsWithChildren } from 'react';
import type { ViewProps } from 'react-native';
import Animated, { FadeIn as Fade, ReduceMotion } from 'react-native-reanimated';

interface FadeInProps extends PropsWithChildren<ViewProps> {
  /**
   * Left out, Reanimated's own default applies.
   */
  duration?: number;
  delay?: number;
}

/** Fades in once, when it appears. */
export function FadeIn({ duration, delay = 0, ...props }: FadeInProps) {
  const fade = Fade.delay(delay).reduceMotion(ReduceMotion.Never);
  return <Animated.View {...props} entering={duration === undefined ? fade : fade.duration(duration)} />;
}
