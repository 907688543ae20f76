/**
 * Takes a percentage of the font size: 15 at 9 gives 1.35.
 */
interface Spacing {
  fontSize: number;
  spacingPercent: number;
}

export const getTextLetterSpacingFromPercentage = ({ fontSize, spacingPercent }: Spacing): number =>
  (fontSize * spacingPercent) / 100;
