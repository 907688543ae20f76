import type { Theme } from '@/design-system/theme/Theme';

/** The colour of a health score from 0 to 100. What has not been rated looks neither good nor bad. */
export function getScoreColor(
  score: number | null,
  { colors, dangerouslyUsePaletteColors, dark }: Theme,
): string {
  if (score === null) return colors.text.primary;
  const { green, orange, yellow } = dangerouslyUsePaletteColors;
  if (score >= 90) return dark ? green[200] : colors.scoreText10;
  if (score >= 80) return dark ? green[300] : colors.scoreText8;
  if (score >= 60) return dark ? yellow[200] : colors.scoreText5;
  if (score >= 40) return dark ? orange[300] : colors.scoreText3;
  return dark ? orange[600] : colors.scoreText1;
}
