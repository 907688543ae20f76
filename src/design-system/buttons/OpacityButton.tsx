import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { Animation } from '@/design-system/press/Animation';
import { Control, type ControlProps } from '@/design-system/press/Control';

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
  const ownOpacity = Number(StyleSheet.flatten(style)?.opacity ?? 1);
  const held = useSharedValue(1);
  const dim = useAnimatedStyle(() => ({ opacity: ownOpacity * held.value }));
  return (
    <Control
      {...props}
      elementId={buttonId}
      onActiveStateChange={(isHeld) => held.set(withTiming(isHeld ? activeOpacity : 1, Animation.Highlight))}
      style={containerStyle}>
      <Animated.View style={[style, dim]}>{children}</Animated.View>
    </Control>
  );
}
