/*
 * Loads the data for a time window and hands it to the chart together with a completed set of
 * display options. The caller supplies the basic options; this component adds the loaded range,
 * the glucose bounds, the attribution flags and a performance callback. Until data arrives, a
 * loading indicator holds the chart's place.
 */
import { memo, useCallback, useMemo, useState } from 'react';
import { View } from 'react-native';

import { GlucoseChartComponent } from '@/components/glucose/GlucoseChartComponent';
import type { GlucoseChartDisplay } from '@/components/glucose/GlucoseChartDisplay';
import { useMinMaxGlucoseDisplayRange } from '@/data/glucose/useMinMaxGlucoseDisplayRange';
import { useShowSteloAttribution } from '@/data/glucose/useShowSteloAttribution';
import { useShowDexcomAttribution } from '@/data/sensors/useShowDexcomAttribution';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { throttledPerformanceMeasure } from '@/lib/instrumentation/performanceHelper';

import { useDataForGlucoseChart } from '../_data/useDataForGlucoseChart';

interface GlucoseChartContainerProps {
  startTime: number;
  endTime: number;
  display: GlucoseChartDisplay;
  isTodayGlucoseChart?: boolean;
}

/** The glucose chart of a window with its data. */
export const GlucoseChartContainer = memo(function GlucoseChartContainer({
  startTime,
  endTime,
  display,
  isTodayGlucoseChart = false,
}: GlucoseChartContainerProps) {
  const data = useDataForGlucoseChart(startTime, endTime);
  const showSteloAttribution = useShowSteloAttribution(data?.metrics);
  const showDexcomAttribution = useShowDexcomAttribution();
  const { max, min } = useMinMaxGlucoseDisplayRange();

  // The function is passed uncalled, so React runs it once as the state initialiser and keeps its
  // result. Calling it in the render would build a new throttled measure each time and lose the
  // throttling between renders.
  const [measure] = useState(throttledPerformanceMeasure);
  // False while data is undefined and also for a loaded window with neither metrics nor entries,
  // so measurePerformance does nothing in both cases.
  const hasData = !!(data?.metrics.length || data?.entries.length);
  const measurePerformance = useCallback(() => {
    if (hasData) measure('NAVIGATION_TODAY_GLUCOSE_CHART', 'START');
  }, [hasData, measure]);

  // Takes the last metric in array order that is not hidden: if the final two of ten have
  // hideValue set, the eighth gives the timestamp. It is undefined for another day, before
  // loading, or when no metric qualifies.
  const activeTime = useMemo(
    () =>
      isTodayGlucoseChart ? data?.metrics.findLast(({ hideValue }) => !hideValue)?.timestamp : undefined,
    [data, isTodayGlucoseChart],
  );
  const range = data?.range;
  // The caller's display is spread first, so the values below win over fields of the same name.
  const completed: GlucoseChartDisplay = useMemo(
    () => ({
      ...display,
      displayTimeRange: range,
      activeTime,
      measurePerformance,
      showSteloAttribution,
      showDexcomAttribution,
      hardBoundaries: { lowerBound: min, upperBound: max },
    }),
    [display, range, activeTime, measurePerformance, showSteloAttribution, showDexcomAttribution, min, max],
  );
  // The placeholder below uses the same height and width as the display, so the layout need not
  // jump when the chart replaces it.
  if (data) return <GlucoseChartComponent data={data} display={completed} />;
  return (
    <View style={[{ height: display.chartHeight, width: display.chartWidth }, display.style]}>
      <LoadingIndicator />
    </View>
  );
});
