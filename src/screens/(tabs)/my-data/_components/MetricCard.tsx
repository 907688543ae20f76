/*
 * Draws one metric as a pressable card: name and period on top, the average beside a small chart,
 * and a footer below. The period's data becomes the chart's points, and its dates choose the
 * target lines drawn with them. Value and unit become both the visible parts and the spoken label.
 * Value and chart are worked out separately, so either can be missing while the other is shown.
 */
import { memo, useMemo } from 'react';
import { View } from 'react-native';

import { getMetricChartType, getMetricTintColor } from '@/components/trends/metricCatalogue';
import { getMetricValues, writeMetricValue } from '@/components/trends/metricValues';
import { useMinMaxGlucoseDisplayRange } from '@/data/glucose/useMinMaxGlucoseDisplayRange';
import { isLimitTarget } from '@/data/habit-targets/habitMetrics';
import { useTrendLinesForMetric } from '@/data/habit-targets/useTrendLinesForMetric';
import { getAssociatedTargetMetricType } from '@/data/trends/metricKeys';
import { getDisplayableMetricName } from '@/data/trends/metricNames';
import { formatTrendValue } from '@/data/trends/metricUnits';
import { DURATION_VALUES_TO_DAYS, type TrendsDuration } from '@/data/trends/trendsDuration';
import { ChevronIcon } from '@/design-system/icons/ChevronIcon';
import { ControlFace } from '@/design-system/press/ControlFace';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';
import { Title1 } from '@/design-system/typography/Title1';
import { useIsTextLarge } from '@/design-system/typography/useIsTextLarge';
import { useInstrumentedNavigation } from '@/navigation/core/useInstrumentedNavigation';

import type { MetricTrendsItem } from '../_data/useMetricsData';
import { getChartInput } from '../_utils/getChartInput';
import { MetricCardFooter } from './MetricCardFooter';
import { MyDataCard } from './MyDataCard';
import { TrendsHomeChartRenderer } from './TrendsHomeChartRenderer';

/**
 * Picked from the row's type, so that a change to the row shows up here as a type error.
 */
interface MetricCardProps extends Pick<MetricTrendsItem, 'metric' | 'unit' | 'value'> {
  duration: TrendsDuration;
  /**
   * Gives the chart its points, and its start and end dates bound the trend lines, so that both
   * cover the same days.
   */
  timePeriod: MetricTrendsItem['data'];
}

/** How much of the row a chart needs for its points. */
const CHART_WIDTHS = { '7d': '30%', '14d': '50%', '30d': '40%', '90d': '50%' } as const;

/** A metric's average over the period, beside its course. It opens the whole trend. */
export const MetricCard = memo(function MetricCard({
  metric,
  duration,
  unit,
  value,
  timePeriod,
}: MetricCardProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  // With large text the chart moves below the value and drops its percentage width, so it can take
  // the full width of the card.
  const isTextLarge = useIsTextLarge();
  const navigation = useInstrumentedNavigation();
  const glucoseRange = useMinMaxGlucoseDisplayRange();
  // The habit target tied to the metric, which may be absent. The chart's highlight is inverted
  // only if there is one and it is a limit, where staying below is the aim.
  const habit = getAssociatedTargetMetricType(metric);
  // Worked out again only when the metric, the period or the glucose range changes, so other
  // renders hand the chart the same input. An empty result leaves the chart out, but its box keeps
  // its height.
  const chart = useMemo(
    () => getChartInput(metric, timePeriod, glucoseRange),
    [glucoseRange, metric, timePeriod],
  );
  const trendLines = useTrendLinesForMetric({
    metric: habit,
    startDate: timePeriod.startDate,
    endDate: timePeriod.endDate,
    format: formatTrendValue,
  });
  const tint = getMetricTintColor(metric, theme);
  const name = getDisplayableMetricName(metric);
  const days = `${DURATION_VALUES_TO_DAYS[duration]}-day avg`;
  // Several parts can stand side by side for these metrics, so two spaces after each unit keep a
  // part from running into the next.
  const spaceAfterUnit = getMetricChartType(metric) === 'multiple-bars' ? '  ' : '';
  // Zero and a missing value both give no parts, so both show the dash. The spoken label keeps
  // them apart: 0 is read as "none", a missing value as "no data".
  const parts = value ? getMetricValues({ metric, value, unit, context: 'GENERIC' }) : [];
  // A week without spikes is known as well.
  const spoken = value ? writeMetricValue({ metric, value, unit }) : value === 0 ? 'none' : 'no data';

  // The label joins name, period and value, as in "name, 7-day avg: none" for a value of 0 over 7
  // days. The footer stands outside the padded face, because its separator and link bring their
  // own insets.
  return (
    <MyDataCard
      accessibilityLabel={`${name}, ${days}: ${spoken}`}
      cardId={`metricCard.[${metric}]`}
      holdsControls
      onPress={() => navigation.push('TrendDetails', { source: 'my-data-metric-card', metric, unit })}>
      <ControlFace style={styles.content}>
        <View style={styles.titleRow}>
          <Headline style={[styles.name, { color: tint }]}>{name}</Headline>
          <Footnote color="tertiary">{days}</Footnote>
          <ChevronIcon color="tertiary" size={20} />
        </View>
        <View style={isTextLarge ? styles.valueAbove : styles.valueRow}>
          <View style={styles.values}>
            {parts.map((part, index) => (
              <View key={index} style={styles.value}>
                <Title1>{part.displayValue}</Title1>
                <Callout color={part.color ?? 'tertiary'}>{(part.unit ?? 'avg') + spaceAfterUnit}</Callout>
              </View>
            ))}
            {!parts.length && <Title1 color="tertiary">—</Title1>}
          </View>
          <View style={[styles.chart, !isTextLarge && { width: CHART_WIDTHS[duration] }]}>
            {chart && (
              <TrendsHomeChartRenderer
                chartTint={tint}
                datesAndValues={chart}
                metric={metric}
                shouldInvertHighlight={!!habit && isLimitTarget(habit)}
                trendLines={trendLines}
              />
            )}
          </View>
        </View>
      </ControlFace>
      <MetricCardFooter metric={metric} />
    </MyDataCard>
  );
});

/**
 * The fixed chart height keeps the row steady whether or not there is a chart. The values may
 * shrink and wrap, so several parts break onto a second line before they push the chart out.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  content: { gap: spacing.xs, padding: spacing.m, paddingRight: spacing.sm },
  titleRow: { alignItems: 'center', flexDirection: 'row', gap: spacing.xs },
  name: { flex: 1 },
  valueRow: { alignItems: 'flex-end', flexDirection: 'row', gap: spacing.s, justifyContent: 'space-between' },
  valueAbove: { gap: spacing.s },
  values: { columnGap: spacing.s, flexDirection: 'row', flexShrink: 1, flexWrap: 'wrap' },
  chart: { height: 34 },
  value: { alignItems: 'baseline', flexDirection: 'row', gap: spacing.xs },
}));
