import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import Animated, {
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { useTheme } from '@/design-system/theme/useTheme';

import { Animation } from './Animation';
import { Control, type ControlProps } from './Control';

interface PressableWithHighlightProps extends Omit<ControlProps, 'elementId' | 'onActiveStateChange'> {
  pressableId: string;
  highlightColor?: string;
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
  const held = useSharedValue(0);
  const fade = useAnimatedStyle(() => ({
    opacity: withTiming(held.value, {
      duration: Animation.Duration.Highlight,
      reduceMotion: ReduceMotion.Never,
    }),
  }));
  return (
    <Control {...props} elementId={pressableId} onActiveStateChange={(active) => held.set(active ? 1 : 0)}>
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
