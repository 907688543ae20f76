/*
 * Draws a line in the theme's divider colour, lying flat or standing upright in a row.
 */
import { View, type ViewProps } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

export interface SeparatorProps extends ViewProps {
  /**
   * An upright line is as high as its parent, which therefore needs a height of its own.
   */
  vertical?: boolean;
}

/** A hairline. */
export function SeparatorWithoutMargin({ vertical = false, style, ...props }: SeparatorProps) {
  const styles = createStyles(useTheme());
  return <View {...props} style={[vertical ? styles.upright : styles.flat, style]} />;
}

/**
 * The flat line is a filled view; the upright one is the left border of a view without width.
 */
const createStyles = stylesFromTheme(({ colors }) => ({
  flat: { backgroundColor: colors.glassDivider, height: 1 },
  upright: { borderColor: colors.glassDivider, borderLeftWidth: 1, height: '100%', padding: 2, width: 0 },
}));
