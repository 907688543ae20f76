import { use } from 'react';
import type { TextStyle } from 'react-native';

import { useTheme } from '@/design-system/theme/useTheme';
import { MOST_TEXT_GROWTH } from '@/platform/mostTextGrowth';
import { TextView, type TextViewProps } from '@/platform/TextView';

import { createTypographyStyles } from './createTypographyStyles';
import { getTextColor } from './getTextColor';
import { getTextLetterSpacingFromPercentage } from './getTextLetterSpacingFromPercentage';
import { InsideText } from './InsideText';
import { TEXT_SCALE } from './textScale';

export interface TideraTextProps extends TextViewProps {
  /** A text colour of the theme by its name ("secondary"), or any colour. */
  color?: string;
  fontSize?: number;
  fontWeight?: TextStyle['fontWeight'];
  /** In percent of `fontSize`, without which it counts for nothing. */
  letterSpacingPercentage?: number;
}

interface ScaleTextProps extends TideraTextProps {
  scale: keyof typeof TEXT_SCALE;
}

/**
 * One text in a style of the scale; what its props say wins over `style`. Within another text it takes that one's
 * colour, and `TideraText` all of its looks, so that a link reads on in its sentence.
 */
export function ScaleText({
  scale,
  color,
  fontSize,
  fontWeight,
  letterSpacingPercentage: spacingPercent,
  maxFontSizeMultiplier,
  style,
  ...props
}: ScaleTextProps) {
  const theme = useTheme();
  const outerGrowth = use(InsideText);
  const isInside = outerGrowth !== undefined;
  const growth = maxFontSizeMultiplier ?? outerGrowth ?? MOST_TEXT_GROWTH;
  const base = TEXT_SCALE[scale];
  const own: TextStyle = {};
  if (color) own.color = getTextColor(theme, color);
  if (fontSize) own.fontSize = fontSize;
  if (fontSize && spacingPercent) {
    own.letterSpacing = getTextLetterSpacingFromPercentage({ fontSize, spacingPercent });
  }
  if (fontWeight) own.fontWeight = fontWeight;
  // A text of another size keeps the proportions of its lines.
  const lines = fontSize
    ? { lineHeight: Math.round((base.lineHeight * fontSize) / base.fontSize) }
    : undefined;

  const looks = isInside ? scale !== 'tideraText' && base : createTypographyStyles(theme)[scale];

  const role = props.onPress ? 'link' : undefined;
  const text = (
    <TextView
      accessibilityRole={role}
      {...props}
      maxFontSizeMultiplier={growth}
      style={[looks, lines, style, own]}
    />
  );
  const isPlain = typeof props.children === 'string' || isInside;
  return isPlain ? (
    text
  ) : (
    <InsideText value={props.allowFontScaling === false ? 1 : growth}>{text}</InsideText>
  );
}
