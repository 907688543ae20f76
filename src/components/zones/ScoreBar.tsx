import { type StyleProp, View, type ViewStyle } from 'react-native';

import { getScoreFigure } from '@/data/zones/getScoreFigure';
import { palette } from '@/design-system/theme/palette';

/** By the figure that stands beside the bar, so that two equal figures never differ in colour. */
function barColor(figure: number): string {
  if (figure < 4) return palette.red[50];
  if (figure <= 6) return palette.yellow[50];
  return figure <= 8 ? palette.green[50] : palette.green[100];
}

const SHORTEST = 0.1;

interface ScoreBarProps {
  /** From 0 to 1, the best. */
  score: number;
  height: number;
  /** Of the track. */
  style?: StyleProp<ViewStyle>;
}

/** How good one part of a score is, by length and colour. Even the worst shows a little. */
export function ScoreBar({ score, height, style }: ScoreBarProps) {
  const shape = { borderRadius: height / 2, height };
  const width = `${Math.min(Math.max(score, SHORTEST), 1) * 100}%` as const;
  return (
    <View style={[shape, style]}>
      <View style={[shape, { backgroundColor: barColor(getScoreFigure(score)), width }]} />
    </View>
  );
}
