/*
 * Renders one page: a tooltip area, the plot and a time axis, all inside a touch handler. A
 * touch's x is turned back into a time, the nearest point is looked up and the parent is told,
 * which then returns the selection as a prop. From that prop come the x of the tooltip and of the
 * vertical line below it. The plot draws either a line or bars, and while a trend shows, its two
 * levels replace the target lines and the limit.
 */
import { memo, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Line } from 'react-native-svg';

import { Chart } from '@/components/charts/Chart';
import { ChartCanvas } from '@/components/charts/ChartCanvas';
import type { ChartValueScale } from '@/components/charts/chartScales';
import { getMetricAimForLessThan, getMetricChartType } from '@/components/trends/metricCatalogue';
import { getAxisValues } from '@/components/trends/metricValues';
import type { TrendMetric } from '@/data/gql/enums';
import { useHabitStreakValueForDay } from '@/data/habit-targets/habitHistoryHooks';
import type { TargetLine } from '@/data/habit-targets/useTrendLinesForMetric';
import { getAssociatedTargetMetricType } from '@/data/trends/metricKeys';
import { FadeIn } from '@/design-system/layout/FadeIn';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraSvgText } from '@/design-system/typography/TideraSvgText';
import { getClientDate } from '@/lib/dateHelper/formatDate';
import { HOUR_MS } from '@/lib/dateHelper/units';

import type { Trend } from './calculateTrend';
import {
  CHART_TOP_SPACE,
  TREND_DETAILS_CHART_CONTENT_HEIGHT,
  type TrendChartDataPoint,
  type TrendChartTimePeriod,
} from './chartPoints';
import { TrendDetailsChartBars } from './TrendDetailsChartBars';
import { TrendDetailsChartLine } from './TrendDetailsChartLine';
import { TrendDetailsChartTooltip } from './TrendDetailsChartTooltip';
import { TrendDetailsChartTrend } from './TrendDetailsChartTrend';
import { TrendLines } from './TrendLines';
import { type PageScales, usePageScales } from './usePageScales';

interface PageProps {
  timePeriod: TrendChartTimePeriod;
  allTimePeriods: readonly TrendChartTimePeriod[];
  width: number;
  valuesScale: ChartValueScale;
  metric: TrendMetric;
  metricUnit: string | null;
  /** Only when it lies on this page. */
  selectedDataPoint?: TrendChartDataPoint;
  /** While it shows on this page. */
  trend: Trend | null;
  allTrendLines: readonly TargetLine[];
}

/**
 * The callbacks are kept apart from PageProps so that the remaining props can be spread straight
 * into Plot.
 */
interface TrendDetailsChartTimePeriodProps extends PageProps {
  onSelectedDataPointChange: (point: TrendChartDataPoint) => void;
  onSelectedDataPointPress: (point: TrendChartDataPoint) => void;
}

const TIME_AXIS_HEIGHT = 30;
/**
 * Width allowed for each label on the time axis. A page 350 wide gets floor(350 / 80) = 4 ticks.
 */
const TIME_LABEL_WIDTH = 80;
/**
 * Only a first guess, used to place the tooltip until its own layout has been measured.
 */
const TOOLTIP_WIDTH = 150;

/** The later one of two that are equally near. */
const findNearest = (points: readonly TrendChartDataPoint[], time: number) =>
  points.reduce<TrendChartDataPoint | undefined>(
    (nearest, point) =>
      nearest && Math.abs(nearest.timestamp - time) < Math.abs(point.timestamp - time) ? nearest : point,
    undefined,
  );

/** One page of the trend: its points over their days. A touch tells of the nearest one. */
export const TrendDetailsChartTimePeriod = memo(function TrendDetailsChartTimePeriod({
  onSelectedDataPointChange,
  onSelectedDataPointPress,
  ...page
}: TrendDetailsChartTimePeriodProps) {
  const { metric, metricUnit, selectedDataPoint, timePeriod, width } = page;
  const { bandScale, timeScale } = usePageScales(timePeriod, width);
  const { aggregationDays, data } = timePeriod;
  // A streak belongs to a single day, so it is looked up only where each point stands for one day.
  // Otherwise the hook still runs, as hooks must on each render, but with null.
  const day = selectedDataPoint && aggregationDays === 1 ? getClientDate(selectedDataPoint.timestamp) : null;
  const streakValue = useHabitStreakValueForDay(day, getAssociatedTargetMetricType(metric));

  // Takes the callback and returns the touch handler, so tap and long press share one lookup. The
  // nearest point is sought among all points, hidden ones too. If that one is hidden, nothing
  // happens, so a touch on a gap does not jump to a shown neighbour.
  const tell = (choose: (point: TrendChartDataPoint) => void) => (touch: { x: number }) => {
    const point = findNearest(data, timeScale.invert(touch.x).getTime());
    if (point && !point.hideValue) choose(point);
  };
  // A line places its points at their time, while a bar is centred in its band: a band starting at
  // 40 with a width of 10 gives 45. It is undefined without a selection, and the tooltip tests for
  // exactly that because 0 is a valid position.
  const selectedX =
    selectedDataPoint &&
    (getMetricChartType(metric) === 'line'
      ? timeScale(selectedDataPoint.timestamp)
      : (bandScale(selectedDataPoint.timestamp) ?? 0) + bandScale.bandwidth() / 2);

  // The tooltip's space is there even when empty, so the plot does not move when a point is
  // selected.
  return (
    <View style={{ width }}>
      <Chart.InteractionHandlers
        onLongPressOrLongPressDrag={tell(onSelectedDataPointChange)}
        onSingleTap={tell(onSelectedDataPointPress)}
        shouldCancelWhenOutside>
        <View style={styles.topSpace}>
          {selectedDataPoint && selectedX !== undefined && (
            <PlacedTooltip pageWidth={width} x={selectedX}>
              <TrendDetailsChartTooltip
                aggregationDays={aggregationDays}
                dateText={selectedDataPoint.displayableDate}
                metric={metric}
                streakValue={streakValue}
                unit={metricUnit}
                value={selectedDataPoint.value}
              />
            </PlacedTooltip>
          )}
        </View>
        <Plot {...page} bandScale={bandScale} selectedX={selectedX} timeScale={timeScale} />
        <Chart.TimeAxis
          contentInsetLeft={0}
          contentInsetRight={0}
          formatType="no-time"
          numberOfTicks={Math.floor(width / TIME_LABEL_WIDTH)}
          style={styles.timeAxis}
          timeScale={timeScale}
        />
      </Chart.InteractionHandlers>
    </View>
  );
});

interface PlotProps extends PageProps, PageScales {
  /**
   * Undefined when no point of this page is selected.
   */
  selectedX?: number;
}

/**
 * Draws in layers, since later SVG elements cover earlier ones: gridlines first, then the
 * selection's vertical line, then the data, then targets and limit. The selection's line runs from
 * the top edge, where the tooltip ends, down to the point's maxMetricValue.
 */
function Plot({
  allTimePeriods,
  allTrendLines,
  bandScale,
  metric,
  metricUnit,
  selectedDataPoint,
  selectedX,
  timePeriod,
  timeScale,
  trend,
  valuesScale: y,
  width,
}: PlotProps) {
  const { colors } = useTheme();
  const { data, endTimestamp, startTimestamp } = timePeriod;
  // Keeps each target whose span overlaps the page. The end of the page is extended by 24 hours,
  // so a target that starts within the day after endTimestamp still counts.
  const trendLines = allTrendLines.filter(
    ({ end, start }) => end >= startTimestamp && start <= endTimestamp + 24 * HOUR_MS,
  );
  const aimForLessThan = getMetricAimForLessThan(metric);
  // breakpointIdx is used as an index into this page's own data, so the trend must have been
  // worked out from the same points. No trend, or an index outside the data, gives null, and the
  // line or bars are then drawn undivided.
  const trendBreakPointDate = (trend && data[trend.breakpointIdx]?.timestamp) ?? null;
  // The trend lies in a separate view over the canvas and lets touches through, so points below it
  // can still be selected.
  return (
    <View style={styles.plot}>
      <ChartCanvas>
        <Chart.Gridlines
          contentWidth={width}
          valuesToShow={getAxisValues(metric, y)}
          y={y}
          yAxisPosition="none"
        />
        {selectedDataPoint && (
          <Line
            stroke={colors.background.quaternary}
            strokeLinecap="round"
            strokeWidth={2.5}
            x1={selectedX}
            x2={selectedX}
            y1={0}
            y2={y(selectedDataPoint.maxMetricValue)}
          />
        )}
        {getMetricChartType(metric) === 'line' ? (
          <TrendDetailsChartLine
            allTimePeriods={allTimePeriods}
            metric={metric}
            selectedDataPoint={selectedDataPoint}
            timePeriod={timePeriod}
            timeScale={timeScale}
            trendBreakPointDate={trendBreakPointDate}
            y={y}
          />
        ) : (
          <TrendDetailsChartBars
            bandScale={bandScale}
            metric={metric}
            timePeriod={timePeriod}
            trendBreakPointDate={trendBreakPointDate}
            trendLines={trendLines}
            y={y}
          />
        )}
        {!trend && (
          <TrendLines
            metric={metric}
            timePeriod={timePeriod}
            timeScale={timeScale}
            trendLines={trendLines}
            unit={metricUnit}
            y={y}
          />
        )}
        {!trend && aimForLessThan !== undefined && <LimitLine limit={aimForLessThan} width={width} y={y} />}
      </ChartCanvas>
      {trend && (
        <View pointerEvents="none" style={StyleSheet.absoluteFill}>
          <TrendDetailsChartTrend
            bandScale={bandScale}
            metric={metric}
            trend={trend}
            unit={metricUnit}
            valuesScale={y}
          />
        </View>
      )}
    </View>
  );
}

/** Stands over its point, and never beyond the edges of the page. */
function PlacedTooltip({ x, pageWidth, children }: { x: number; pageWidth: number; children: ReactNode }) {
  // Replaced by the real width after layout, which centres the tooltip properly over its point.
  const [width, setWidth] = useState(TOOLTIP_WIDTH);
  // On a page 350 wide with a tooltip of 150, x = 340 asks for 265 and is held at 200, while x =
  // 20 asks for -55 and is held at 0. The outer maximum wins, so a tooltip wider than the page
  // starts at the left edge.
  const left = Math.max(0, Math.min(x - width / 2, pageWidth - width));
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.tooltip, { left }]}>
      <FadeIn>{children}</FadeIn>
    </View>
  );
}

/** What the metric should stay below. */
function LimitLine({ limit, width, y }: { limit: number; width: number; y: ChartValueScale }) {
  // The words start 92 from the right edge and sit 5 above the line, because a smaller y is higher
  // up in SVG.
  const { text } = useTheme().colors;
  return (
    <>
      <Line stroke={text.tertiary} strokeWidth={1} x1={0} x2={width} y1={y(limit)} y2={y(limit)} />
      <TideraSvgText fill={text.secondary} fontSize={11} fontWeight="500" x={width - 92} y={y(limit) - 5}>
        {`Aim for < ${limit}`}
      </TideraSvgText>
    </>
  );
}

/**
 * The tooltip is fixed to the bottom of the top space, so it grows upwards and keeps touching the
 * plot.
 */
const styles = StyleSheet.create({
  topSpace: { height: CHART_TOP_SPACE },
  tooltip: { bottom: 0, position: 'absolute' },
  plot: { height: TREND_DETAILS_CHART_CONTENT_HEIGHT },
  timeAxis: { height: TIME_AXIS_HEIGHT },
});
