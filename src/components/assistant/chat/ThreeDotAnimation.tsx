/*
 * Shows three dots that light up in turn for as long as it is mounted. One shared clock runs in
 * milliseconds, and each dot works out its own opacity from it.
 */
import { useEffect } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, {
  type SharedValue,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

/**
 * Just long enough for the last dot: it starts at 400 ms and takes 800 to rise and fall. All dots
 * are thus at their faintest when the clock jumps back to 0.
 */
const CYCLE_MS = 1200;
const RISE_MS = 400;
const LEAST = 0.3;

interface ThreeDotAnimationProps {
  dotContainerStyle?: StyleProp<ViewStyle>;
  dotStyle?: StyleProp<ViewStyle>;
}

/** Each dot rises and falls, 200 ms after the one before. */
function Dot({
  time,
  index,
  style,
}: {
  time: SharedValue<number>;
  index: number;
  style: StyleProp<ViewStyle>;
}) {
  const glow = useAnimatedStyle(() => {
    const sinceStart = time.get() - index * 200;
    // For the second dot at 400 ms, `sinceStart` is 200, the height 0.5 and the opacity 0.3 + 0.7
    // * 0.5 = 0.65.
    const height = Math.max(0, 1 - Math.abs(sinceStart - RISE_MS) / RISE_MS);
    return { opacity: LEAST + (1 - LEAST) * height };
  });
  return <Animated.View style={[style, glow]} />;
}

export function ThreeDotAnimation({ dotContainerStyle, dotStyle }: ThreeDotAnimationProps) {
  const time = useSharedValue(0);
  useEffect(() => {
    time.set(withRepeat(withTiming(CYCLE_MS, { duration: CYCLE_MS, easing: Easing.linear }), -1));
  }, [time]);
  return (
    <View style={dotContainerStyle}>
      {[0, 1, 2].map((index) => (
        <Dot index={index} key={index} style={dotStyle} time={time} />
      ))}
    </View>
  );
}
