/*
 * Draws a line one point high that starts at the page's side padding and runs to the right edge.
 */
import { View, type ViewProps } from 'react-native';

import { Layout } from '@/constants/Layout';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

/** The hairline between two rows. */
export function ListItemSeparator({ style, ...props }: ViewProps) {
  const styles = createStyles(useTheme());
  // The caller's style comes last, so it can change the indent or the colour.
  return <View {...props} style={[styles.line, style]} />;
}

const createStyles = stylesFromTheme(({ colors }) => ({
  line: { backgroundColor: colors.glassDivider, height: 1, marginLeft: Layout.padding.screenHorizontal },
}));
