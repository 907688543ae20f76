import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

const GROWTH = { duration: 800, easing: Easing.bezier(0.25, 0.1, 0.25, 1) };
const DELAY_MS = 100;

interface GrowingBarProps {
  /** Of the height of its parent, from 0 to 1. */
  share: number;
  style: StyleProp<ViewStyle>;
}

/** A bar that grows from the ground. */
export function GrowingBar({ share, style }: GrowingBarProps) {
  const height = useSharedValue(0);
  useEffect(() => height.set(withDelay(DELAY_MS, withTiming(share, GROWTH))), [height, share]);
  const growth = useAnimatedStyle(() => ({ height: `${100 * height.value}%` }));
  return <Animated.View style={[style, growth]} />;
}
