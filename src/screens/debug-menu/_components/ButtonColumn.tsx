/*
 * Stacks its children with spacing.m between them, and none before the first or after the last.
 */
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

export function ButtonColumn({ children }: PropsWithChildren) {
  return <View style={createStyles(useTheme()).column}>{children}</View>;
}

const createStyles = stylesFromTheme(({ spacing }) => ({ column: { gap: spacing.m } }));
