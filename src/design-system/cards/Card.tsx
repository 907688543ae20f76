/*
 * Draws a card in one of three ways: solid with a press highlight behind its content, glass inside
 * a `GlassBorder`, or glass in a plain view that clips its own corners. The caller's style comes
 * after the default padding and margin, so it wins over them.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { useTheme } from '@/design-system/theme/useTheme';

import { createCardStyles } from './createCardStyles';
import { GlassBorder } from './GlassBorder';
import { HighlightableBackground } from './HighlightableBackground';

export interface CardProps extends PropsWithChildren<ViewProps> {
  /** Translucent, with a frame that catches the light; otherwise solid. */
  glass?: boolean;
  /**
   * Has no effect on a solid card.
   */
  glassBorder?: boolean;
  defaultPadding?: boolean;
  defaultMargin?: boolean;
  /** A solid card's press highlight. */
  highlight?: boolean;
  /**
   * Rounds the highlight of a solid card, not the card itself, whose corners come from
   * `roundCorners` or `style`.
   */
  highlightBorderRadius?: number;
}

export function Card({
  glass = true,
  glassBorder = true,
  defaultPadding = false,
  defaultMargin = false,
  highlight = false,
  highlightBorderRadius = 20,
  children,
  style,
  ...props
}: CardProps) {
  const theme = useTheme();
  const styles = createCardStyles(theme);
  const spacing = [defaultPadding && styles.defaultCardPadding, defaultMargin && styles.defaultCardMargin];

  if (!glass) {
    return (
      <View {...props} style={[styles.card, styles.roundCorners, spacing, style]}>
        <HighlightableBackground highlight={highlight} style={{ borderRadius: highlightBorderRadius }} />
        {children}
      </View>
    );
  }
  // The radius is needed apart from the style, as `GlassBorder` takes it as a prop. A style with
  // `borderRadius: 12` gives 12; one without it gives `borderRadii.xl`.
  const flat = StyleSheet.flatten(style);
  const borderRadius = flat?.borderRadius ?? theme.borderRadii.xl;
  const looks = [styles.glassCard, spacing, flat];
  return glassBorder ? (
    <GlassBorder {...props} borderRadius={borderRadius} style={looks}>
      {children}
    </GlassBorder>
  ) : (
    <View {...props} style={[styles.glassCardNoFrost, looks, { borderRadius }]}>
      {children}
    </View>
  );
}
