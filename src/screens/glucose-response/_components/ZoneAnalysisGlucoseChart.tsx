/*
 * Draws the glucose of one zone in two steps. The outer component finds the time range and its
 * readings; the inner one turns them into data and display settings for GlucoseChartComponent. The
 * active time and the touch flag come from the two contexts and return to them through the chart's
 * callbacks, so both providers must stand above it. What the caller puts above and below the chart
 * waits for the readings too.
 */
import { type ReactNode, useMemo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { Chart } from '@/components/charts/Chart';
import { GlucoseChartComponent } from '@/components/glucose/GlucoseChartComponent';
import type { GlucoseChartDisplay } from '@/components/glucose/GlucoseChartDisplay';
import { Layout } from '@/constants/Layout';
import { calculateYAxisValuesToShow } from '@/data/glucose/calculateYAxisValuesToShow';
import type { UiGlucose } from '@/data/glucose/UiGlucose';
import { useGlucoseInRange } from '@/data/glucose/useGlucoseInRange';
import { useGlucoseZoneChartData } from '@/data/glucose/useGlucoseZoneChartData';
import { useMinMaxGlucoseDisplayRange } from '@/data/glucose/useMinMaxGlucoseDisplayRange';
import { useShowSteloAttribution } from '@/data/glucose/useShowSteloAttribution';
import { useShowDexcomAttribution } from '@/data/sensors/useShowDexcomAttribution';
import type { UiZone } from '@/data/zones/UiZone';

import { useZoneDisplayRangeForCharts } from '../_data/useZoneDisplayRangeForCharts';
import { useChartActiveTime } from './ChartActiveTimeProvider';
import { DimmableSectionHeader } from './DimmableSectionHeader';
import { useUserIsInteracting } from './UserIsInteractingProvider';
import { useZoneAnalysisChartHeight } from './useZoneAnalysisChartHeight';

interface ZoneAnalysisGlucoseChartProps {
  zone: UiZone;
  hideHeader?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Above the chart. */
  children?: ReactNode;
  footer?: ReactNode;
  /**
   * Without it the height comes from useZoneAnalysisChartHeight.
   */
  height?: number;
  width?: number;
}

/** The glucose of one zone. Nothing of it shows before its readings are there. */
export function ZoneAnalysisGlucoseChart(props: ZoneAnalysisGlucoseChartProps) {
  // The same range selects the readings and later sets the time span of the chart, so the two
  // cannot drift apart.
  const { displayRange } = useZoneDisplayRangeForCharts(props.zone);
  const { value: readings } = useGlucoseInRange(...displayRange);
  // An empty list passes this check and still gets a chart. The split in two components lets the
  // inner hooks count on readings, as they could not follow this return in the same component.
  if (!readings) return null;
  return <ZoneAnalysisGlucoseChartRenderer {...props} displayRange={displayRange} metrics={readings} />;
}

interface RendererProps extends ZoneAnalysisGlucoseChartProps {
  metrics: readonly UiGlucose[];
  displayRange: readonly [start: number, end: number];
}

function ZoneAnalysisGlucoseChartRenderer({
  zone,
  metrics: readings,
  displayRange,
  hideHeader = false,
  style,
  children,
  footer,
  height,
  width = Layout.screen.width,
}: RendererProps) {
  // Called even when the caller gives a height, because a hook may not depend on a condition.
  const defaultHeight = useZoneAnalysisChartHeight({ isGlucoseChart: true });
  const [isInteracting, setIsInteracting] = useUserIsInteracting();
  const [activeTime, setActiveTime] = useChartActiveTime();
  const { max, min } = useMinMaxGlucoseDisplayRange();
  const showDexcomAttribution = useShowDexcomAttribution();

  // From here on the metrics that this hook returns are used, not the readings that went in: the
  // axis, the attribution and the line all rest on the same list.
  const { entries, metrics, spikes } = useGlucoseZoneChartData(readings, zone, displayRange);
  const showSteloAttribution = useShowSteloAttribution(metrics);
  // Kept apart from the display settings so that a moving finger, which changes those, leaves this
  // object as it is.
  const data = useMemo(() => ({ metrics, entries, spikes, zones: [zone] }), [metrics, entries, spikes, zone]);
  // Without metrics there is nothing to calculate from, so the chart's fixed axis values step in.
  const yAxisValuesToShow = useMemo(
    () =>
      metrics.length
        ? calculateYAxisValuesToShow({ metrics, minValue: min, maxValue: max })
        : Chart.GLUCOSE_AXIS_VALUES_TO_SHOW,
    [metrics, min, max],
  );

  // Only an absent height falls back on the default: the 180 of the score card wins over it.
  const chartHeight = height ?? defaultHeight;
  // Rebuilt for each new active time, so often during a drag. A value that is used here but left
  // out of the dependencies would reach the chart late.
  const display: GlucoseChartDisplay = useMemo(
    () => ({
      style,
      chartHeight,
      chartWidth: width,
      showActiveTimeInAxis: true,
      displayTimeRange: displayRange,
      activeTime,
      showActiveTime: isInteracting,
      // Stored as milliseconds: two equal numbers are the same state to React, whereas two dates
      // of the same moment would count as a change.
      onTimeSelected: (time) => setActiveTime(time.getTime()),
      onUserIsInteracting: setIsInteracting,
      highlightExerciseSegments: true,
      tappableZonesEnabled: true,
      yAxisValuesToShow,
      showSteloAttribution,
      showDexcomAttribution,
      hardBoundaries: { lowerBound: min, upperBound: max },
    }),
    [
      style,
      chartHeight,
      width,
      displayRange,
      activeTime,
      isInteracting,
      setActiveTime,
      setIsInteracting,
      yAxisValuesToShow,
      showSteloAttribution,
      showDexcomAttribution,
      min,
      max,
    ],
  );
  // The title dims while a finger is on the chart; with hideHeader it is left out, and the
  // children come first.
  return (
    <>
      {!hideHeader && <DimmableSectionHeader addHorizontalPadding isDimmed={isInteracting} text="Glucose" />}
      {children}
      <GlucoseChartComponent data={data} display={display} isEventGlucoseChart />
      {footer}
    </>
  );
}
