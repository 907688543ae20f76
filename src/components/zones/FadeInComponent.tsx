import { type PropsWithChildren, useEffect } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';

const STAGGER_MS = 200;
const RISE = 10;

interface FadeInComponentProps extends PropsWithChildren {
  /** The place among the sections of the screen, from 0. They come one after another. */
  index: number;
  duration: number;
}

/** A section that rises into its place when the screen opens. */
export function FadeInComponent({ index, duration, children }: FadeInComponentProps) {
  const shown = useSharedValue(duration === 0 ? 1 : 0);
  useEffect(() => {
    shown.set(withDelay(index * STAGGER_MS, withTiming(1, { duration })));
  }, [duration, index, shown]);
  const risen = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [{ translateY: (1 - shown.get()) * RISE }],
  }));
  return <Animated.View style={risen}>{children}</Animated.View>;
}
