import { type PropsWithChildren, useRef } from 'react';
import type { View, ViewProps } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { Animation } from '@/design-system/press/Animation';
import { useStaysFree } from '@/navigation/core/lowerEdge';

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
  const view = useRef<View>(null);
  useStaysFree(view);
  const colors = useAnimatedStyle(() => ({
    backgroundColor: withTiming(backgroundColor, Animation.Highlight),
    borderColor: withTiming(highlight ? pressedBorderColor : defaultBorderColor, Animation.Highlight),
  }));
  return <Animated.View {...props} ref={view} style={[colors, style]} />;
}
