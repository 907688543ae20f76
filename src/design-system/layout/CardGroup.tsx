/*
 * Lays its children on a Card and lets Separated draw the lines, so a child that is null or false
 * leaves no stray line.
 */
import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { Card } from '@/design-system/cards/Card';
import { useTheme } from '@/design-system/theme/useTheme';

import { Separated } from './Separated';

interface CardGroupProps extends PropsWithChildren {
  /**
   * The indents shorten only the line; the rows keep their full width.
   */
  dividerLeftIndent?: number;
  dividerRightIndent?: number;
  glassBorder?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Rows on one card, with a line between them. */
export function CardGroup({
  dividerLeftIndent = 0,
  dividerRightIndent = 1,
  glassBorder = true,
  children,
  style,
}: CardGroupProps) {
  // `style` follows the vertical padding, so a caller can replace it.
  const { spacing } = useTheme();
  return (
    <Card glassBorder={glassBorder} style={[{ paddingVertical: spacing.xs }, style]}>
      <Separated style={{ marginLeft: dividerLeftIndent, marginRight: dividerRightIndent }}>
        {children}
      </Separated>
    </Card>
  );
}
