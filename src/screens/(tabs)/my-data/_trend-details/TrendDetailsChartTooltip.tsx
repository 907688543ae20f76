/*
 * Shows a selected point's value, date and streak in a small box. The value is split by
 * getMetricValues and set by MetricValueText, with a heading above it when the point covers more
 * than one day. The box is a polite live region, so on Android a screen reader announces a new
 * selection without interrupting.
 */
import { View } from 'react-native';

import { StreakIndicator } from '@/components/habits/StreakIndicator';
import { getMetricValues } from '@/components/trends/metricValues';
import type { TrendMetric } from '@/data/gql/enums';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { FootnoteStrong } from '@/design-system/typography/FootnoteStrong';
import { Title1 } from '@/design-system/typography/Title1';

import { MetricValueText } from './MetricValueText';

interface TrendDetailsChartTooltipProps {
  dateText: string;
  value: number;
  metric: TrendMetric;
  unit: string | null;
  /**
   * Above 1, the value is labelled as an average.
   */
  aggregationDays: number;
  streakValue: number;
}

/** What is known of the selected point. */
export function TrendDetailsChartTooltip({
  aggregationDays,
  dateText,
  metric,
  streakValue,
  unit,
  value,
}: TrendDetailsChartTooltipProps) {
  const styles = createStyles(useTheme());
  // A value of 0 gives an empty list, so no number is formatted for it. A unit that is null or
  // empty is replaced by 'avg' before formatting.
  const values = value ? getMetricValues({ metric, value, unit: unit || 'avg', context: 'GENERIC' }) : [];
  return (
    <View accessibilityLiveRegion="polite" style={styles.box}>
      {aggregationDays > 1 && (
        <FootnoteStrong color="tertiary" maxFontSizeMultiplier={1}>
          Average
        </FootnoteStrong>
      )}
      <MetricValueText Number={Title1} values={values} />
      <View style={styles.footer}>
        <Footnote color="tertiary" maxFontSizeMultiplier={1}>
          {dateText}
        </Footnote>
        <StreakIndicator streakValue={streakValue} />
      </View>
    </View>
  );
}

const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  box: {
    backgroundColor: colors.background.quaternary,
    borderRadius: borderRadii.md,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
  },
  footer: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
}));
