/*
 * Shows a small pill whose colours come from the theme and the variant. Two shared values drive
 * its motion: an effect sets them when the content changes, and an animated style reads them on
 * each frame. Text scaling is off because the pill has a fixed height.
 */
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import type { Theme } from '@/design-system/theme/Theme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1Strong } from '@/design-system/typography/Caption1Strong';

export interface BadgeProps {
  /** Nothing fades the badge out; 0 is shown. */
  children?: number | string | null;
  style?: StyleProp<ViewStyle>;
  variant?: 'negative' | 'warning' | 'positive';
  size?: 'small' | 'medium';
  /**
   * When false, the motion style is left out, so the badge stands at full size and opacity from
   * the first render.
   */
  animated?: boolean;
}

const STEP = { duration: 200 };

/**
 * Without a variant the badge takes the negative colours.
 */
function getColors({ colors, dark }: Theme, variant: BadgeProps['variant']) {
  const { background, text, white } = colors;
  if (variant === 'warning') return { ground: background.warning, color: text.primary };
  if (variant === 'positive') return { ground: background.positive, color: text.interactive };
  // The light theme's negative ground is too pale for white.
  return { ground: dark ? background.negative : text.negative, color: white };
}

/** A number or a word that draws the eye, and swells when it changes. */
export function Badge({ children, style, variant, size = 'medium', animated = true }: BadgeProps) {
  const theme = useTheme();
  const { ground, color } = getColors(theme, variant);
  const scale = useSharedValue(1);
  // Starts at 0 so that a badge with content fades in when it mounts.
  const opacity = useSharedValue(0);
  // Tests for null and undefined rather than falsiness, because 0 is a value to show.
  const isEmpty = children === undefined || children === null;

  // Runs on mount as well as on each change. Going from 3 to 4 leaves the opacity at 1 and takes
  // the scale from 1 to 1.4 and back, 200 ms each way. An emptied badge fades without swelling.
  useEffect(() => {
    opacity.set(withTiming(isEmpty ? 0 : 1, STEP));
    if (!isEmpty) scale.set(withSequence(withTiming(1.4, STEP), withTiming(1, STEP)));
  }, [children, isEmpty, opacity, scale]);
  const motion = useAnimatedStyle(() => ({
    opacity: opacity.value,
    transform: [{ scale: scale.value }],
  }));

  return (
    <Animated.View
      style={[
        styles.badge,
        boxes[size],
        { backgroundColor: ground, borderColor: theme.colors.background.primary },
        animated && motion,
        style,
      ]}>
      <Caption1Strong allowFontScaling={false} color={color} style={[styles.text, texts[size]]}>
        {children}
      </Caption1Strong>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    borderWidth: 2,
    justifyContent: 'center',
    paddingHorizontal: 6,
    zIndex: 1,
  },
  text: { includeFontPadding: false, textAlign: 'center' },
});
/**
 * Each radius is half its height, which keeps the ends round while longer content widens the pill.
 */
const boxes = StyleSheet.create({
  small: { borderRadius: 8, height: 16, minWidth: 16 },
  medium: { borderRadius: 10, height: 20, minWidth: 20 },
});
const texts = StyleSheet.create({
  small: { fontSize: 10, lineHeight: 14 },
  medium: { fontSize: 12, lineHeight: 16 },
});
