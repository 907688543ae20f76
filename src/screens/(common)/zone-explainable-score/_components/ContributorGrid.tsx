/*
 * Sets its children in rows that wrap and leaves the width to them: with cells of 33%, three fill
 * a row and a fourth starts the next.
 */
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

/** Three cells in a row. */
export const ContributorGrid = ({ children }: PropsWithChildren) => (
  <View style={createStyles(useTheme()).grid}>{children}</View>
);

const createStyles = stylesFromTheme(({ spacing }) => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', rowGap: spacing.m },
}));
