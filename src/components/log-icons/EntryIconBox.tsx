/*
 * Gives the icons of logs a common square, so that glyphs of different widths line up in a list.
 */
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

export type EntryIconSize = 'small' | 'medium' | 'large';

const SIDE = { small: 32, medium: 40, large: 72 };

/** Centres an icon, in the dark theme on a disc. */
export function EntryIconBox({
  children,
  size,
  withoutDisc = false,
}: PropsWithChildren<{ size: EntryIconSize; withoutDisc?: boolean }>) {
  const styles = createStyles(useTheme());
  return (
    <View style={[styles.box, !withoutDisc && styles.disc, { height: SIDE[size], width: SIDE[size] }]}>
      {children}
    </View>
  );
}

/**
 * The opacity is appended to the colour as text. A radius of 36 is half the largest side, 72, so
 * the smaller boxes become full circles too.
 */
const createStyles = stylesFromTheme(({ colors, dark }) => ({
  box: { alignItems: 'center', justifyContent: 'center' },
  disc: dark ? { backgroundColor: colors.white + HexOpacity.percent10, borderRadius: 36 } : {},
}));
