/*
 * Shows a single metric, named by the route, with a chart, links, an explanation and related
 * content. The duration begins as the stored one and is then kept by this screen, which passes it
 * to both the chart and the links. The metric also decides the button in the header. Opening the
 * screen and choosing a duration are each reported to analytics.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useMemo, useState } from 'react';
import { View } from 'react-native';

import { RelatedContentCarousel } from '@/components/library/RelatedContentCarousel';
import { getMetricAboutText } from '@/components/trends/metricCatalogue';
import { TrendsDurationPicker } from '@/components/trends/TrendsDurationPicker';
import type { TrendMetric } from '@/data/gql/enums';
import { getAssociatedTargetMetricType } from '@/data/trends/metricKeys';
import { getDisplayableMetricName } from '@/data/trends/metricNames';
import type { TrendsDuration } from '@/data/trends/trendsDuration';
import { useTrendsSelectedDuration } from '@/data/trends/useTrendsSelectedDuration';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Headline } from '@/design-system/typography/Headline';
import { SampledViewProfiler } from '@/lib/instrumentation/SampledViewProfiler';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import type { RouteOf } from '@/navigation/core/routes';

import { GoalButton } from './_trend-details/GoalButton';
import { HealthDataBackfillButton } from './_trend-details/HealthDataBackfillButton';
import { TrendDetailsChart } from './_trend-details/TrendDetailsChart';
import { TrendLinks } from './_trend-details/TrendLinks';
import { VisibleTimeRangeContext } from './_trend-details/VisibleTimeRangeContext';
import { WeightCheckInButton } from './_trend-details/WeightCheckInButton';

/**
 * Chooses the button at the right of the header: a check-in for weight, a goal for a metric tied
 * to a habit, and none for the rest.
 */
function getHeader(metric: TrendMetric) {
  // Comes first, so weight gets its check-in without the habit being looked up.
  if (metric === 'WEIGHT_AVG') return { headerRight: () => <WeightCheckInButton /> };
  const habit = getAssociatedTargetMetricType(metric);
  return habit ? { headerRight: () => <GoalButton habit={habit} /> } : undefined;
}

/** How one metric has developed, and what it means. */
export function TrendDetails() {
  const { metric, unit } = useRoute<RouteOf<'TrendDetails'>>().params;
  const styles = createStyles(useTheme());
  // Only the value is taken, not the setter. A duration chosen here therefore leaves the stored
  // one, which TrendsHome and MyNutritionBreakdown change, as it was.
  const [storedDuration] = useTrendsSelectedDuration();
  // The stored duration is read on the first render only; later changes to it do not move this
  // picker.
  const [duration, setDuration] = useState(storedDuration);
  // getHeader builds a new object and a new function on each call. Memoised by metric, the options
  // keep their identity, so the header hook does not see a change on every render.
  useNewScreenHeaderStyle(
    getDisplayableMetricName(metric),
    useMemo(() => getHeader(metric), [metric]),
  );
  useReportOpened(metric, duration);

  const chooseDuration = (chosen: TrendsDuration) => {
    setDuration(chosen);
    posthogCapture('Trends - Duration Picker - duration changed', { view: metric, duration: chosen });
  };
  // isViewReady is true from the start, so it does not wait for the data of the chart.
  return (
    <VisibleTimeRangeContext>
      <SampledViewProfiler id="TrendDetails" isViewReady samplePercentage={70}>
        <ScrollingScreenContainer testID="TrendDetails-screen">
          <TrendsDurationPicker onChange={chooseDuration} selectedDuration={duration} style={styles.picker} />
          <TrendDetailsChart duration={duration} metric={metric} />
          <TrendLinks duration={duration} metric={metric} unit={unit} />
          <View style={styles.about}>
            <Headline accessibilityRole="header">About this metric</Headline>
            <Body color="secondary">{getMetricAboutText(metric)}</Body>
          </View>
          <RelatedContentCarousel contentTag={`MY-DATA-${metric}`} />
          <HealthDataBackfillButton metric={metric} />
        </ScrollingScreenContainer>
      </SampledViewProfiler>
    </VisibleTimeRangeContext>
  );
}

/**
 * Reports the opening once per mount, with the metric and the duration of that moment.
 */
function useReportOpened(metric: TrendMetric, duration: TrendsDuration): void {
  // State without a setter holds on to the first values. Opened with one duration and switched to
  // another, the screen still has the same object here, so the effect does not run again; the
  // switch is reported by chooseDuration instead.
  const [opened] = useState({ metric, duration });
  useEffect(() => posthogCapture('Trends - Details - screen opened', opened), [opened]);
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  picker: { marginHorizontal: spacing.l, marginVertical: spacing.m },
  about: { gap: spacing.xs, paddingBottom: spacing.xl, paddingHorizontal: spacing.l, paddingTop: spacing.m },
}));
