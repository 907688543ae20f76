/*
 * Draws the head of a section as one row: an icon in a disc, a title over a subtitle, and whatever
 * the caller passes as children at the right end. It holds no state, and the children bring their
 * own behaviour.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Caption1 } from '@/design-system/typography/Caption1';

interface SectionHeaderProps {
  /**
   * Centred in a disc of 32 by 32, so it should be smaller than that.
   */
  icon: ReactNode;
  title: string;
  subtitle: string;
  /** Stands at its right end. */
  children?: ReactNode;
}

/** Says with whom the conversations below are. */
export function SectionHeader({ icon, title, subtitle, children }: SectionHeaderProps) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.row}>
      <View style={styles.disc}>{icon}</View>
      <View style={styles.texts}>
        <Callout accessibilityRole="header" fontWeight="600">
          {title}
        </Callout>
        <Caption1 color="secondary">{subtitle}</Caption1>
      </View>
      {children}
    </View>
  );
}

/**
 * The radius of 16 is half of 32, which makes the disc a circle. The texts take the free width and
 * so push the children to the end.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  row: {
    alignItems: 'center',
    borderBottomColor: colors.glassDivider,
    borderBottomWidth: 1,
    flexDirection: 'row',
    gap: spacing.sm,
    padding: spacing.m,
  },
  disc: {
    alignItems: 'center',
    backgroundColor: colors.background.tertiary,
    borderRadius: 16,
    height: 32,
    justifyContent: 'center',
    width: 32,
  },
  texts: { flex: 1 },
}));
