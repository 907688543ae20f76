/*
 * Picks a pair of colours for a glucose sentiment. In the light theme the sentiment colours the
 * ground and the reading takes a background colour; in the dark theme the reading has the
 * sentiment's colour on a palette ground.
 */
import type { GlucoseSentiment } from '@/data/glucose/getGlucoseCurveProps';
import type { Theme } from '@/design-system/theme/Theme';

const ROLES = { positive: 'interactive', warning: 'warning', negative: 'negative' } as const;

/** The colours of a reading and of the ground below it. */
export function getSentimentColors(
  { colors, dangerouslyUsePaletteColors: palette, dark }: Theme,
  sentiment: GlucoseSentiment,
) {
  const color = colors.text[ROLES[sentiment]];
  if (!dark) return { color: colors.background.secondary, backgroundColor: color };
  const grounds = { positive: palette.green[900], warning: palette.yellow[800], negative: palette.red[900] };
  return { color, backgroundColor: grounds[sentiment] };
}
