import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

import { MOST_TEXT_GROWTH } from './mostTextGrowth';
import { useTextSize } from './textSize';

interface Limits {
  allowFontScaling?: boolean;
  maxFontSizeMultiplier?: number | null;
}

/** How much larger than designed a text with these limits is drawn. */
export function useTextGrowth({ allowFontScaling = true, maxFontSizeMultiplier }: Limits): number {
  const size = useTextSize();
  if (!allowFontScaling) return 1;
  // As on the phone, 0 means no limit.
  return Math.min(size, (maxFontSizeMultiplier ?? MOST_TEXT_GROWTH) || Infinity);
}

export function growText(style: StyleProp<TextStyle>, growth: number): StyleProp<TextStyle> {
  if (growth === 1) return style;
  const { fontSize, letterSpacing, lineHeight, ...rest } = StyleSheet.flatten(style) ?? {};
  return {
    ...rest,
    ...(fontSize && { fontSize: fontSize * growth }),
    ...(letterSpacing && { letterSpacing: letterSpacing * growth }),
    ...(lineHeight && { lineHeight: lineHeight * growth }),
  };
}
