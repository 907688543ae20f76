import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';

import { TEXT_SCALE } from './textScale';

type ScaleStyle = (typeof TEXT_SCALE)['body'] & { color: string };

/** The text scale as plain styles, for texts and inputs that are no component of the scale. */
export const createTypographyStyles = stylesFromTheme(({ colors }) => {
  const styles = Object.entries(TEXT_SCALE).map(([name, style]) => [
    name,
    { ...style, color: colors.text.primary },
  ]);
  return Object.fromEntries(styles) as Record<keyof typeof TEXT_SCALE, ScaleStyle>;
});
