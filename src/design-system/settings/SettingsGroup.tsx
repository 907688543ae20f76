/*
 * Stacks an optional heading, an optional description and a card that holds the rows given as
 * children. The theme feeds both the group's own styles and the surface and shadow shared with
 * other cards. The rows bring their own padding and dividers, so the last one has to turn its
 * separator off itself.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { createCommonCardStyles } from '@/design-system/cards/createCommonCardStyles';
import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraText } from '@/design-system/typography/TideraText';
import { Title3 } from '@/design-system/typography/Title3';

import { RowDescription } from './RowDescription';

interface SettingsGroupProps {
  title?: string;
  description?: string;
  /**
   * The tag shows the heading line even when there is no title.
   */
  showBetaTag?: boolean;
  children?: ReactNode;
}

/** A titled card of settings. */
export function SettingsGroup({ title, description, showBetaTag = false, children }: SettingsGroupProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  // The shared surface and shadow come after the group's own card style, so they win where both
  // set the same property.
  const { lightCardShadow, lightCardSurface } = createCommonCardStyles(theme);
  return (
    <View style={styles.group}>
      {(title || showBetaTag) && (
        <View style={styles.heading}>
          {title && <Title3 accessibilityRole="header">{title}</Title3>}
          {showBetaTag && (
            <TideraText allowFontScaling={false} fontWeight="600" style={styles.beta}>
              Beta
            </TideraText>
          )}
        </View>
      )}
      {description && <RowDescription style={styles.description}>{description}</RowDescription>}
      <View style={[styles.card, lightCardSurface, lightCardShadow]}>
        <GlassBorder borderRadius={theme.borderRadii.mdxl} style={styles.rows}>
          {children}
        </GlassBorder>
      </View>
    </View>
  );
}

/**
 * Heading and description share this side margin, which keeps their left edges in line. The card
 * has its own margin from the theme's spacing.
 */
const INSET = 28;

/**
 * The card's corner radius is also handed to the glass border inside it. Change both together, or
 * the border no longer follows the card's corners.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  group: { marginBottom: spacing.xl },
  heading: { alignItems: 'center', flexDirection: 'row', marginBottom: spacing.s, marginHorizontal: INSET },
  beta: {
    backgroundColor: colors.primary,
    borderRadius: 100,
    color: colors.white,
    fontSize: 12,
    lineHeight: 16,
    marginLeft: spacing.s,
    overflow: 'hidden',
    paddingHorizontal: spacing.s,
    paddingVertical: spacing.xxs,
  },
  description: { marginBottom: spacing.s, marginHorizontal: INSET },
  card: { borderRadius: borderRadii.mdxl, marginHorizontal: spacing.sm },
  rows: { backgroundColor: colors.background.glass },
}));
