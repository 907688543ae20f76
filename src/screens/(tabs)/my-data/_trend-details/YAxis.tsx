/*
 * Draws the value labels beside the chart, using the same scale as the chart so that they line up
 * with its levels. Each label is rendered twice: an invisible copy in the normal flow gives the
 * column its width, and a visible copy is placed absolutely at its height. The column is hidden
 * from screen readers.
 */
import { View } from 'react-native';

import type { ChartValueScale } from '@/components/charts/chartScales';
import { getAxisValues, getMetricValues } from '@/components/trends/metricValues';
import type { TrendMetric } from '@/data/gql/enums';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';

import { CHART_TOP_SPACE } from './chartPoints';

/**
 * Lifts a label so that its middle meets its level: where y gives 0, its top is 95 + 0 - 8 = 87.
 * Font scaling is held at 1 so that this fixed number keeps fitting.
 */
const HALF_LINE = 8;

/** The levels of the chart, in a column as wide as its widest label. */
export function YAxis({ metric, y }: { metric: TrendMetric; y: ChartValueScale }) {
  const styles = createStyles(useTheme());
  const labels = getAxisValues(metric, y).map((value) => ({
    value,
    text: getMetricValues({ metric, value, context: 'TREND_CHART_AXIS_LABEL' })[0]?.displayValue,
  }));
  return (
    <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.column}>
      {labels.map(({ text, value }) => (
        <View key={value}>
          <Caption1 maxFontSizeMultiplier={1} style={styles.measure}>
            {text}
          </Caption1>
        </View>
      ))}
      {labels.map(({ text, value }) => (
        <Caption1
          color="tertiary"
          key={value}
          maxFontSizeMultiplier={1}
          style={[styles.label, { top: CHART_TOP_SPACE + y(value) - HALF_LINE }]}>
          {text}
        </Caption1>
      ))}
    </View>
  );
}

/**
 * Absolute labels add nothing to the column's width, so the measuring copies must stay in the
 * flow; without height they take up no room. The label's left offset repeats the column's left
 * padding.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  column: { minWidth: 32, paddingLeft: 5, paddingRight: spacing.s },
  measure: { height: 0, opacity: 0 },
  label: { left: 5, position: 'absolute' },
}));
