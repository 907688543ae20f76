/*
 * Dims its content while it is held and leaves the touch area as it is. Control passes its active
 * state to the callback from useHeld, whose value drives the opacity of the inner animated view.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { Control, type ControlProps } from '@/design-system/press/Control';
import { useHeld } from '@/design-system/press/useHeld';

export interface OpacityButtonProps extends Omit<
  ControlProps,
  'children' | 'elementId' | 'onActiveStateChange' | 'style'
> {
  children?: ReactNode;
  buttonId?: string;
  activeOpacity?: number;
  /** Styles the area that takes the touch. */
  containerStyle?: StyleProp<ViewStyle>;
  /** Styles the content, which dims while it is held. */
  style?: StyleProp<ViewStyle>;
}

export function OpacityButton({
  buttonId,
  activeOpacity = 0.5,
  children,
  containerStyle,
  style,
  ...props
}: OpacityButtonProps) {
  // dim comes after style and replaces its opacity, so the caller's value is read first and
  // multiplied in; none counts as 1.
  const ownOpacity = Number(StyleSheet.flatten(style)?.opacity ?? 1);
  const [held, onActiveStateChange] = useHeld();
  // With an own opacity of 0.8 and an activeOpacity of 0.5, the result is 0.8 when held.value is 0
  // and 0.4 when it is 1.
  const dim = useAnimatedStyle(() => ({ opacity: ownOpacity * (1 - held.value * (1 - activeOpacity)) }));
  return (
    <Control {...props} elementId={buttonId} onActiveStateChange={onActiveStateChange} style={containerStyle}>
      <Animated.View style={[style, dim]}>{children}</Animated.View>
    </Control>
  );
}
