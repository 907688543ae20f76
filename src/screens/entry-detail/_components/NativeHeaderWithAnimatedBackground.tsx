/*
 * Puts a coloured layer behind the screen's header and ties its opacity to the scroll position.
 * The caller owns scrollY and keeps it up to date. The animated style reads that shared value
 * directly, so the layer fades without a React render for each scroll step.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { useHeaderHeightPatched } from '@/design-system/headers/useHeaderHeightPatched';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { useTheme } from '@/design-system/theme/useTheme';

interface NativeHeaderWithAnimatedBackgroundProps {
  headerTitle: string;
  headerOptions: NativeStackNavigationOptions;
  scrollY: SharedValue<number>;
  /** Where the ground begins to show, and where it shows in full. */
  input: readonly [number, number];
  style?: StyleProp<ViewStyle>;
}

/** Sets the header, and gives it a ground once the content has scrolled under it. */
export function NativeHeaderWithAnimatedBackground({
  headerTitle,
  headerOptions,
  scrollY,
  input,
  style,
}: NativeHeaderWithAnimatedBackgroundProps) {
  const { background } = useTheme().colors;
  const height = useHeaderHeightPatched();
  useNewScreenHeaderStyle(headerTitle, headerOptions);
  // With an input of [100, 200], a scroll of 150 gives an opacity of 0.5. Clamping holds it at 0
  // before 100 and at 1 after 200; without it the line would run on past both ends.
  const fade = useAnimatedStyle(() => ({ opacity: interpolate(scrollY.get(), input, [0, 1], 'clamp') }));
  return (
    <Animated.View style={[styles.ground, { backgroundColor: background.primary, height }, fade, style]} />
  );
}

/**
 * The layer lies over the top of the content, so it must let touches through to what is below it.
 */
const styles = StyleSheet.create({
  ground: { left: 0, pointerEvents: 'none', position: 'absolute', right: 0, top: 0, zIndex: 1 },
});
