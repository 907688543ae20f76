/*
 * Wraps a `Control` around a tinted layer that shows while the control is held. `useHeld` supplies
 * both the callback that `Control` calls and the shared value that becomes the layer's opacity.
 * The layer lies above the background of `style` but beneath the children, and takes no touches.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { useTheme } from '@/design-system/theme/useTheme';

import { Control, type ControlProps } from './Control';
import { useHeld } from './useHeld';

interface PressableWithHighlightProps extends Omit<ControlProps, 'elementId' | 'onActiveStateChange'> {
  /**
   * Becomes the `elementId` of the `Control`, and so its `testID` unless one is given.
   */
  pressableId: string;
  highlightColor?: string;
  /**
   * Only its `borderRadius` is copied to the layer; corners rounded one by one are not followed.
   */
  style?: StyleProp<ViewStyle>;
}

/** A row or tile that lights up while it is held. */
export function PressableWithHighlight({
  pressableId,
  children,
  highlightColor,
  style,
  ...props
}: PressableWithHighlightProps) {
  const { pressHighlight } = useTheme().colors;
  const [held, onActiveStateChange] = useHeld();
  const fade = useAnimatedStyle(() => ({ opacity: held.value }));
  return (
    <Control {...props} elementId={pressableId} onActiveStateChange={onActiveStateChange}>
      <View style={style}>
        <Animated.View
          pointerEvents="none"
          style={[
            StyleSheet.absoluteFill,
            {
              backgroundColor: highlightColor ?? pressHighlight,
              borderRadius: StyleSheet.flatten(style)?.borderRadius,
            },
            fade,
          ]}
        />
        {children}
      </View>
    </Control>
  );
}
