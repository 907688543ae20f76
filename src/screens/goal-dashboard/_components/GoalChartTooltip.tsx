/*
 * Shows the date of the touched day and a row for each selected point, in a box at the top of the
 * chart. The box measures itself on layout and is then placed around the touched x, held within
 * the chart's width. It takes no touches itself, so a drag can go on beneath it.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';
import { FootnoteStrong } from '@/design-system/typography/FootnoteStrong';
import { formatDate, MONTH_ABBREV_AND_DAY_OF_MONTH_FORMAT } from '@/lib/dateHelper/formatDate';

import type { SelectedPoint } from '../_data/useGoalChartSelection';

interface GoalChartTooltipProps {
  points: readonly SelectedPoint[];
  /** The touched day. */
  timestamp: number;
  unit: string;
  /** Where the day stands on the chart. */
  x: number;
  chartWidth: number;
}

/** What was measured about the touched day. */
export function GoalChartTooltip({ points, timestamp, unit, x, chartWidth }: GoalChartTooltipProps) {
  const styles = createStyles(useTheme());
  const [width, setWidth] = useState(0);
  // Centres the box on x, then holds it inside the chart. In a chart 300 wide, a box of 120 at x
  // 280 would start at 220 and is moved back to 180; at x 30 it would start at -30 and is moved to
  // 0.
  const left = Math.max(0, Math.min(x - width / 2, chartWidth - width));
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      pointerEvents="none"
      style={[styles.box, { left: width ? left : 0 }]}>
      <Footnote>{formatDate(timestamp, MONTH_ABBREV_AND_DAY_OF_MONTH_FORMAT)}</Footnote>
      {points.map(({ color, displayValue, label }) => (
        <View key={label} style={styles.row}>
          <View style={[styles.dot, { backgroundColor: color }]} />
          <FootnoteStrong>{label}:</FootnoteStrong>
          <Callout>
            {displayValue} {unit}
          </Callout>
        </View>
      ))}
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  box: {
    backgroundColor: colors.background.tertiary,
    borderRadius: 8,
    gap: 4,
    paddingHorizontal: 16,
    paddingVertical: 8,
    position: 'absolute',
    top: 0,
  },
  row: { alignItems: 'center', flexDirection: 'row', gap: 8 },
  dot: { borderRadius: 4, height: 8, width: 8 },
}));
