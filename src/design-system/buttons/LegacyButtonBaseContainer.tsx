/*
 * Renders an animated view whose background and border colours run to new values through
 * withTiming, both with the Animation.Highlight settings. Only the border depends on highlight;
 * the background follows its prop.
 */
import type { PropsWithChildren } from 'react';
import type { ViewProps } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { Animation } from '@/design-system/press/Animation';

interface LegacyButtonBaseContainerProps extends PropsWithChildren<ViewProps> {
  highlight: boolean;
  backgroundColor: string;
  defaultBorderColor: string;
  pressedBorderColor: string;
}

/** A ground whose colours fade to new ones. */
export function LegacyButtonBaseContainer({
  highlight,
  backgroundColor,
  defaultBorderColor,
  pressedBorderColor,
  style,
  ...props
}: LegacyButtonBaseContainerProps) {
  // A change of the button's type or disabled state arrives as new colour props, so it fades just
  // as a press does.
  const colors = useAnimatedStyle(() => ({
    backgroundColor: withTiming(backgroundColor, Animation.Highlight),
    borderColor: withTiming(highlight ? pressedBorderColor : defaultBorderColor, Animation.Highlight),
  }));
  return <Animated.View {...props} style={[colors, style]} />;
}
