import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { Easing, Keyframe } from 'react-native-reanimated';

import { TideraButton, type TideraButtonProps } from './TideraButton';

const DURATION_MS = 300;
const easing = Easing.out(Easing.cubic);

interface AppearingButtonProps extends TideraButtonProps {
  show: boolean;
  /** How far below its place it waits. */
  hiddenPosition?: number;
  wrapperStyle?: StyleProp<ViewStyle>;
}

/** A button that rises from the edge of the screen once it has something to do. */
export function AppearingButton({
  show,
  hiddenPosition = 100,
  wrapperStyle,
  ...button
}: AppearingButtonProps) {
  if (!show) return null;
  const here = { opacity: 1, transform: [{ translateY: 0 }, { scale: 1 }] };
  const away = (scale: number) => ({ opacity: 0, transform: [{ translateY: hiddenPosition }, { scale }] });
  return (
    <Animated.View
      entering={new Keyframe({ 0: away(0.8), 100: { ...here, easing } }).duration(DURATION_MS)}
      exiting={new Keyframe({ 0: here, 100: { ...away(1), easing } }).duration(DURATION_MS)}
      style={wrapperStyle}>
      <TideraButton {...button} />
    </Animated.View>
  );
}
