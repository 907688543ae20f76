/*
 * Shows a label as white text on a purple ground that belongs to the text itself, with no view
 * around it.
 */
import type { StyleProp, TextStyle } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Subhead } from '@/design-system/typography/Subhead';

/** A short purple label. */
export function Tag({ label, style }: { label: string; style?: StyleProp<TextStyle> }) {
  const styles = createStyles(useTheme());
  return (
    <Subhead color="white" style={[styles.tag, style]}>
      {label}
    </Subhead>
  );
}

/**
 * iOS needs `overflow` to clip the ground of a text to its round corners. The undefined
 * `lineHeight` overrides one set earlier in the style list.
 */
const createStyles = stylesFromTheme(({ borderRadii, dangerouslyUsePaletteColors }) => ({
  tag: {
    backgroundColor: dangerouslyUsePaletteColors.purple[100],
    borderRadius: borderRadii.md,
    includeFontPadding: false,
    lineHeight: undefined,
    overflow: 'hidden',
    paddingHorizontal: 6,
  },
}));
