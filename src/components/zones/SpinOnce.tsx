import { type PropsWithChildren, useEffect } from 'react';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

const DELAY_MS = 2000;
const TURN = { duration: 1000, easing: Easing.out(Easing.ease) };

/** Turns its content like a coin, once, when the member has had time to look at it. */
export function SpinOnce({ children }: PropsWithChildren) {
  const degrees = useSharedValue(0);
  useEffect(() => {
    degrees.set(withDelay(DELAY_MS, withTiming(360, TURN)));
    return () => cancelAnimation(degrees);
  }, [degrees]);
  const turned = useAnimatedStyle(() => ({
    transform: [{ perspective: 800 }, { rotateY: `${degrees.get()}deg` }],
  }));
  return <Animated.View style={turned}>{children}</Animated.View>;
}
