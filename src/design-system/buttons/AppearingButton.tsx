import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { Easing, Keyframe } from 'react-native-reanimated';

import { useReducedMotion } from '@/lib/hooks/useReducedMotion';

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
  const isStill = useReducedMotion();
  if (!show) return null;
  const here = { opacity: 1, transform: [{ translateY: 0 }, { scale: 1 }] };
  const away = (scale: number) => ({ opacity: 0, transform: [{ translateY: hiddenPosition }, { scale }] });
  // A `Keyframe` would put the button elsewhere for good in a browser once its screen has been behind another one.
  const rising = {
    animationName: { from: away(0.8), to: here },
    animationDuration: DURATION_MS,
    animationTimingFunction: 'ease-out',
  } as const;
  return (
    <Animated.View
      exiting={new Keyframe({ 0: here, 100: { ...away(1), easing } }).duration(DURATION_MS)}
      style={[wrapperStyle, !isStill && rising]}>
      <TideraButton {...button} />
    </Animated.View>
  );
}
