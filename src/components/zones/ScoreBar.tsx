import { type StyleProp, View, type ViewStyle } from 'react-native';

import { palette } from '@/design-system/theme/palette';

const within = (least: number, value: number) => Math.min(Math.max(value, least), 1);

function barColor(score: number): string {
  const points = Math.round(within(0, score) * 10);
  if (points < 4) return palette.red[50];
  if (points <= 6) return palette.yellow[50];
  return points <= 8 ? palette.green[50] : palette.green[100];
}

interface ScoreBarProps {
  /** From 0 to 1, the best. */
  score: number;
  height: number;
  /** Of the track. */
  style?: StyleProp<ViewStyle>;
}

/** How good one part of a score is, by length and colour. Even the worst shows a little. */
export const ScoreBar = ({ score, height, style }: ScoreBarProps) => (
  <View style={[{ borderRadius: height / 2, height, overflow: 'hidden' }, style]}>
    <View
      style={{
        backgroundColor: barColor(score),
        borderRadius: height / 2,
        height,
        width: `${within(0.1, score) * 100}%`,
      }}
    />
  </View>
);
