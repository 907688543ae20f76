import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';

/** How a glyph looks that cannot be pressed now. */
export const createDisabledGlyphStyles = stylesFromTheme(({ colors }) => ({
  disabled: { color: colors.text.tertiary, opacity: 0.5 },
}));
