/*
 * Fills its parent with a coloured layer whose opacity runs between 0 and 1 as `highlight`
 * changes. It takes no touches, and `Card` puts it before its children so that it is drawn behind
 * them.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { Animation } from '@/design-system/press/Animation';
import { useTheme } from '@/design-system/theme/useTheme';

import { createCardStyles } from './createCardStyles';

interface HighlightableBackgroundProps {
  highlight?: boolean;
  /**
   * Stands in for the theme's `pressHighlight`.
   */
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** A ground that fades in while `highlight` is on. */
export function HighlightableBackground({ highlight = false, color, style }: HighlightableBackgroundProps) {
  const theme = useTheme();
  const fade = useAnimatedStyle(() => ({ opacity: withTiming(highlight ? 1 : 0, Animation.Highlight) }));
  return (
    <Animated.View
      pointerEvents="none"
      style={[
        createCardStyles(theme).highlight,
        { backgroundColor: color ?? theme.colors.pressHighlight },
        fade,
        style,
      ]}
    />
  );
}
