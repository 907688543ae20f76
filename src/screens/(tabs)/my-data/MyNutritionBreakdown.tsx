/*
 * Shows the member's nutrition over a chosen period as a stacked chart above a list of cards. The
 * summaries are requested for the chosen duration and pass through useNewestAnswer; the periods of
 * the chart and the items of the list are both derived from what it returns. The picker stays in
 * place whatever the state, while the chart and the list each have their own placeholder.
 */
import { useMemo } from 'react';
import { View } from 'react-native';

import { TrendsDurationPicker } from '@/components/trends/TrendsDurationPicker';
import { Layout } from '@/constants/Layout';
import type { TrendsDuration } from '@/data/trends/trendsDuration';
import { useMetricSummaries } from '@/data/trends/useMetricSummaries';
import { useTrendsSelectedDuration } from '@/data/trends/useTrendsSelectedDuration';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { LoadFailure } from '@/design-system/layout/LoadFailure';
import { ScreenNotice } from '@/design-system/layout/ScreenNotice';
import { ListSectionHeader } from '@/design-system/lists/ListSectionHeader';
import { TideraFlatList } from '@/design-system/lists/TideraFlatList';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { SampledViewProfiler } from '@/lib/instrumentation/SampledViewProfiler';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { ItemContent } from './_components/ItemContent';
import { MetricCardsSkeleton } from './_components/MetricCardsSkeleton';
import { NUTRITION_METRICS } from './_data/metricLists';
import { type MetricTrendsItem, prepareMetricData } from './_data/useMetricsData';
import { useNewestAnswer } from './_data/useNewestAnswer';
import { useRefreshOnReturn } from './_data/useRefreshOnReturn';
import { getMacroPeriods } from './_nutrition/macroColumns';
import { MACROS_CHART_HEIGHT, StackedMacrosChart } from './_nutrition/StackedMacrosChart';

/**
 * The metric serves as the key, so each may occur only once among the items.
 */
const keyOf = ({ metric }: MetricTrendsItem) => metric;

/** What the member eats: the shares of the energy, and each nutrient over the period. */
export function MyNutritionBreakdown() {
  const styles = createStyles(useTheme());
  useNewScreenHeaderStyle('My Nutrition');
  const [chosenDuration, setDuration] = useTrendsSelectedDuration();
  const summaries = useMetricSummaries({ metrics: NUTRITION_METRICS, duration: chosenDuration });
  const refresh = useRefreshOnReturn(summaries.refetch);
  // Two durations are in play. The picker shows chosenDuration and so answers a tap at once, while
  // the cards get the duration that comes back together with the summaries. Giving the cards
  // chosenDuration could label old values with the new period.
  const { duration, hasFailed, metricSummaries } = useNewestAnswer(summaries, chosenDuration);
  // Recomputed only when the summaries change, so other renders hand the chart the same array.
  const periods = useMemo(() => getMacroPeriods(metricSummaries), [metricSummaries]);
  // An empty list also drops the heading and brings up the empty state. There a failure is asked
  // for first and offers a retry, then loaded summaries lead to the notice of no data, and
  // otherwise the skeleton shows.
  const items = useMemo(() => prepareMetricData(metricSummaries), [metricSummaries]);

  // The event has the same name as the one in TrendDetails. The view tells them apart: "nutrition"
  // here, the metric there.
  const choose = (chosen: TrendsDuration) => {
    setDuration(chosen);
    posthogCapture('Trends - Duration Picker - duration changed', { view: 'nutrition', duration: chosen });
  };
  // The chart needs at least one period. Its skeleton has the chart's height, so the list below
  // does not jump when the chart replaces it, and it goes away on failure as well as on success.
  return (
    <SampledViewProfiler id="MyNutritionBreakdown" isViewReady={!!metricSummaries} samplePercentage={30}>
      <View style={styles.screen} testID="MyNutritionBreakdown-screen">
        <TrendsDurationPicker onChange={choose} selectedDuration={chosenDuration} style={styles.picker} />
        {periods.length > 0 && <StackedMacrosChart data={periods} />}
        {!metricSummaries && !hasFailed && (
          <View style={styles.picker}>
            <Skeleton height={MACROS_CHART_HEIGHT} radius={12} />
          </View>
        )}
        <TideraFlatList
          contentContainerStyle={styles.list}
          data={items}
          ItemSeparatorComponent={Gap}
          keyExtractor={keyOf}
          ListEmptyComponent={
            hasFailed ? (
              <LoadFailure failure="Your data could not be loaded" refetch={refresh} />
            ) : metricSummaries ? (
              <ScreenNotice title="No data for this period" />
            ) : (
              <MetricCardsSkeleton />
            )
          }
          ListHeaderComponent={
            items.length ? (
              <ListSectionHeader style={styles.title} title="Macronutrients" type="card-items" />
            ) : null
          }
          renderItem={({ item }) => <ItemContent duration={duration} item={item} />}
        />
      </View>
    </SampledViewProfiler>
  );
}

/**
 * Defined outside the component so that its identity is stable; created inside, it would be
 * mounted anew on each render.
 */
const Gap = () => <View style={{ height: 12 }} />;

/**
 * The picker's margins also frame the skeleton of the chart.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  screen: { backgroundColor: colors.background.primary, flex: 1 },
  picker: { marginHorizontal: Layout.padding.screenHorizontal, marginVertical: spacing.sm },
  list: { paddingHorizontal: Layout.padding.screenHorizontal },
  title: { paddingBottom: spacing.sm, paddingTop: spacing.s },
}));
