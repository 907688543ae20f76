/*
 * Puts its children on a raised, rounded surface with a glass border, below a heading if there is
 * one.
 */
import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';

import { createCommonCardStyles } from '@/design-system/cards/createCommonCardStyles';
import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Subhead } from '@/design-system/typography/Subhead';

interface DeviceCardProps extends PropsWithChildren {
  /** Stands above the card. */
  title?: string;
  /**
   * Goes to the inner content after the card's own style, so it can replace padding and gap but
   * not the surface or shadow.
   */
  style?: StyleProp<ViewStyle>;
}

/** The look that all cards on sensors and their orders share. */
export function DeviceCard({ title, style, children }: DeviceCardProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  // An empty title counts as none, both for the heading and for the wider card.
  const { lightCardShadow, lightCardSurface } = createCommonCardStyles(theme);
  return (
    <View>
      {title && (
        <Subhead accessibilityRole="header" color="tertiary" style={styles.title}>
          {title}
        </Subhead>
      )}
      <View style={[styles.card, lightCardSurface, lightCardShadow, !!title && styles.titled]}>
        <GlassBorder borderRadius={theme.borderRadii.xl} style={[styles.content, style]}>
          {children}
        </GlassBorder>
      </View>
    </View>
  );
}

/**
 * A titled card reaches out by spacing.m on each side and pads its content by the same amount. If
 * that were 16, the text would start at -16 + 16 = 0, flush with the heading.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, dark, spacing }) => ({
  title: { marginBottom: spacing.s },
  card: { borderRadius: borderRadii.xl },
  // Its texts stand under the title.
  titled: { marginHorizontal: -spacing.m },
  content: { gap: spacing.m, padding: spacing.m, ...(dark && { backgroundColor: colors.background.glass }) },
}));
