/*
 * Runs one endless rotation on a shared value and hands out the style that shows it in
 * perspective.
 */
import { useEffect } from 'react';
import { Easing, useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';

/** Turns something round like a coin, as long as it is enabled. */
export function useCoinFlipAnimation({ enabled, duration }: { enabled: boolean; duration: number }) {
  const turn = useSharedValue(0);
  useEffect(() => {
    // -1 repeats without end. Each round starts again at 0, which looks the same as 360, so no
    // jump shows. Plain 0 ends the repetition.
    turn.set(enabled ? withRepeat(withTiming(360, { duration, easing: Easing.inOut(Easing.cubic) }), -1) : 0);
  }, [duration, enabled, turn]);
  const animatedStyle = useAnimatedStyle(() => ({
    transform: [{ perspective: 600 }, { rotateY: `${turn.get()}deg` }],
  }));
  return { animatedStyle };
}
