/*
 * Draws a section header in two layers: a ground that fills the whole box, and the row of children
 * over it. `isSticky` acts on the opacity of the ground alone, so the children stay readable while
 * it fades. The ground comes first in the tree, which is what puts it behind the row.
 */
import { memo, type PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { Animation } from '@/design-system/press/Animation';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { BlurBackground } from './BlurBackground';

interface BlurSectionHeaderProps extends PropsWithChildren {
  /** Without it the ground always shows. */
  isSticky?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Goes to the row of children, while `style` goes to the box that also holds the ground.
   */
  contentStyle?: StyleProp<ViewStyle>;
}

/** A section header whose ground fades in while it sticks to the top. */
export const BlurSectionHeader = memo(function BlurSectionHeader({
  isSticky = true,
  style,
  contentStyle,
  children,
}: BlurSectionHeaderProps) {
  const styles = createStyles(useTheme());
  // The ground stays mounted at opacity 0, so a change of `isSticky` can fade it both ways.
  const fade = useAnimatedStyle(() => ({ opacity: withTiming(isSticky ? 1 : 0, Animation.Highlight) }));
  return (
    <View style={[styles.header, style]}>
      <Animated.View style={[StyleSheet.absoluteFill, fade]}>
        <BlurBackground />
      </Animated.View>
      <View style={[styles.content, contentStyle]}>{children}</View>
    </View>
  );
});

/**
 * The margin lies outside the box, so the ground does not reach into the gap below the header.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  header: { marginBottom: spacing.s, overflow: 'hidden' },
  content: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.ml,
    paddingVertical: spacing.sm,
  },
}));
