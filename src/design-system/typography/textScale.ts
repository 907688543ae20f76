/*
 * Holds the measures of each step of the scale in one table, built by a helper that turns a
 * spacing given in percent into a letter spacing. The keys are the names that a component passes
 * as its scale.
 */
import type { TextStyle } from 'react-native';

import { APP_FONT_FAMILY } from '@/constants/app';

import { FigmaFontWeight } from './FigmaFontWeight';
import { getTextLetterSpacingFromPercentage } from './getTextLetterSpacingFromPercentage';

const { demiBold, regular } = FigmaFontWeight;

/**
 * Weight and spacing may be left out: body is regular with spacing 0. For xxlTitle, -2 percent of
 * 48 gives a letter spacing of -0.96.
 */
const text = (
  fontSize: number,
  lineHeight: number,
  fontWeight: FigmaFontWeight = regular,
  spacingPercent = 0,
) =>
  ({
    fontFamily: APP_FONT_FAMILY,
    fontSize,
    fontWeight,
    letterSpacing: getTextLetterSpacingFromPercentage({ fontSize, spacingPercent }),
    lineHeight,
  }) satisfies TextStyle;

/** The text scale, largest first, without colours. */
export const TEXT_SCALE = {
  xxlTitle: text(48, 56, demiBold, -2),
  xlTitle: text(40, 48, demiBold, -2),
  largeTitle: text(34, 41, demiBold, -2),
  title1: text(28, 34, demiBold, -1),
  title2: text(22, 28, demiBold, -1),
  title3: text(20, 25, demiBold, -1),
  headline: text(17, 22, demiBold),
  body: text(17, 24),
  callout: text(16, 22),
  subhead: text(15, 20),
  footnote: text(13, 18),
  footnoteStrong: text(13, 18, demiBold),
  caption1: text(12, 16),
  caption1Strong: text(12, 16, demiBold),
  caption2: text(11, 14),
  caption2Strong: text(11, 14, demiBold),
  eyebrow: text(11, 14, demiBold, 9),
  tideraText: text(16, 24),
};
