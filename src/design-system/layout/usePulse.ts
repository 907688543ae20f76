import { useEffect } from 'react';
import {
  cancelAnimation,
  Easing,
  type SharedValue,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

const easing = Easing.inOut(Easing.ease);

/** A value that goes from one number to another and back, `halfMs` each way, for as long as the view is there. */
export function usePulse(from: number, to: number, halfMs: number): SharedValue<number> {
  const value = useSharedValue(from);
  useEffect(() => {
    value.set(from);
    value.set(withRepeat(withTiming(to, { duration: halfMs, easing }), -1, true));
    return () => cancelAnimation(value);
  }, [from, halfMs, to, value]);
  return value;
}
