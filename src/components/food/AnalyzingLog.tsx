/*
 * Draws a strip with a pulsing pill that holds one of two sentences. The longer sentence, about
 * the meal's contents, is used when `completeFoodItemDetailsContextIsVisible` is set. The caller's
 * `style` comes last in the strip's list and so wins over the styles here.
 */
import { StyleSheet, View } from 'react-native';

import { PulsingBackgroundOverlayEffect } from '@/design-system/layout/PulsingBackgroundOverlayEffect';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';

import type { IncompleteAsyncFoodLogHandlerProps } from './IncompleteAsyncFoodLogHandlerProps';

/** Says that AI is still looking for the foods of a meal. */
export function AnalyzingLog({
  addDefaultPadding = false,
  completeFoodItemDetailsContextIsVisible = false,
  style,
}: IncompleteAsyncFoodLogHandlerProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  return (
    <View style={[styles.strip, addDefaultPadding && styles.padding, style]}>
      <View style={styles.pill}>
        <PulsingBackgroundOverlayEffect toOpacity={theme.dark ? 0.025 : 0.015} />
        <Callout>
          {completeFoodItemDetailsContextIsVisible
            ? "✨ AI is busy analyzing this meal's contents..."
            : '✨ AI is analyzing this meal...'}
        </Callout>
      </View>
    </View>
  );
}

/**
 * `padding` follows `strip` in the list, so its vertical padding replaces the 6. The pill's
 * colours are made by appending an opacity to the colour string, which works only while those
 * theme colours are hex values without an alpha part of their own. The hidden overflow keeps the
 * pulsing overlay inside the rounded corners.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, dark, spacing }) => ({
  strip: {
    backgroundColor: dark ? colors.background.glass : colors.background.secondary,
    borderBottomColor: colors.glassDivider,
    borderBottomWidth: 1,
    flexDirection: 'row',
    paddingVertical: 6,
  },
  padding: { paddingHorizontal: spacing.sm, paddingVertical: spacing.s },
  pill: {
    backgroundColor: dark ? colors.background.glass : colors.background.accent + HexOpacity.percent65,
    borderColor: colors.text.accent + HexOpacity.percent15,
    borderRadius: borderRadii.md,
    borderWidth: dark ? 0 : StyleSheet.hairlineWidth,
    flexShrink: 1,
    overflow: 'hidden',
    paddingHorizontal: spacing.s,
    paddingVertical: spacing.xxs,
  },
}));
