import { use, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { useAnimatedRef, useSharedValue } from 'react-native-reanimated';

import { Chart } from '@/components/charts/Chart';
import { ChartCanvas } from '@/components/charts/ChartCanvas';
import { calculateDynamicYValues } from '@/components/charts/chartDomains';
import { Layout } from '@/constants/Layout';
import type { ChartEntry } from '@/data/glucose/ChartEntry';
import { glucoseDisplayValue } from '@/data/glucose/glucoseDisplayValue';
import { MAX_GLUCOSE_LINE, MIN_GLUCOSE_LINE } from '@/data/glucose/glucoseDisplayRange';
import { useTheme } from '@/design-system/theme/useTheme';
import { useIsAppDrawn } from '@/lib/hooks/useIsAppDrawn';

import { ChartTurnContext, type ChartView, EDGE, rangeWidth } from './chartView';
import { describeGlucose } from './describeGlucose';
import { findTouchedIcon } from './findTouchedIcon';
import { getTopContentInset } from './getTopContentInset';
import type { GlucoseChartProps } from './GlucoseChartDisplay';
import { GlucoseChartDrawing } from './GlucoseChartDrawing';
import { GlucoseChartIcons } from './GlucoseChartIcons';
import {
  GlucoseChartDexcomAttribution,
  GlucoseChartSteloAttribution,
  GlucoseChartYAxisUnit,
} from './GlucoseChartOverlays';
import { GlucoseChartPeaks } from './GlucoseChartPeaks';
import { GlucoseChartSelection } from './GlucoseChartSelection';
import { MovingLayer } from './MovingLayer';
import { MovingTimeAxis } from './MovingTimeAxis';
import { useGlucoseChartGesture } from './useGlucoseChartGesture';
import { useTappableZones } from './useTappableZones';

interface GlucoseChartBodyProps extends GlucoseChartProps {
  range: readonly [start: number, end: number];
  view: ChartView;
  /** For which the line is drawn; between two drawings it is stretched. */
  drawnZoom: number;
  onZoomed?(zoom: number): void;
}

const DEFAULT_HEIGHT = 225;
const BELOW_DATA = 16;
/** Between a gridline and its label. */
const BEFORE_LEVELS = 6;
const DIMMED = 0.3;
const UNBOUNDED = { lowerBound: MIN_GLUCOSE_LINE, upperBound: MAX_GLUCOSE_LINE };
const NO_ZONES: NonNullable<GlucoseChartProps['data']['zones']> = [];

const dateOf = (time?: number | null) => (typeof time === 'number' ? new Date(time) : null);

export function GlucoseChartBody({
  data: { entries, metrics, spikes, zones = NO_ZONES },
  display,
  isEventGlucoseChart = false,
  range,
  view,
  drawnZoom,
  onZoomed,
}: GlucoseChartBodyProps) {
  const {
    chartHeight = DEFAULT_HEIGHT,
    chartWidth = Layout.screen.width,
    hardBoundaries = UNBOUNDED,
    largerElements = false,
    measurePerformance,
    showActiveTime = true,
    showActiveTimeInAxis = false,
    yAxisValuesToShow = Chart.GLUCOSE_AXIS_VALUES_TO_SHOW,
    zoomEnabled = false,
  } = display;
  const { dark } = useTheme();
  const isAppDrawn = useIsAppDrawn();
  const isTurned = use(ChartTurnContext) !== 0;
  const [start, end] = range;
  const width = view.width + 2 * EDGE;
  const height = chartHeight - Chart.X_AXIS_HEIGHT;

  const { maxYDataValue, minYDataValue } = calculateDynamicYValues(metrics, hardBoundaries);
  const y = Chart.useLinearScale({
    min: minYDataValue,
    max: maxYDataValue,
    contentHeight: height,
    contentInsetTop: getTopContentInset(display),
    contentInsetBottom: BELOW_DATA,
  });
  const lineScale = Chart.useTimeScale({ min: start, max: end, contentWidth: rangeWidth(view, drawnZoom) });
  const x = Chart.useTimeScale({ min: start, max: end, contentWidth: rangeWidth(view, 1) });
  const axisScale = Chart.useTimeScale({
    min: start,
    max: end,
    contentWidth: width,
    contentInsetLeft: EDGE,
    contentInsetRight: EDGE,
  });

  const [selectedTime, setSelectedTime] = Chart.useSelectedTime(dateOf(display.activeTime));
  const [point] = Chart.useSelectedDataPoint(selectedTime, metrics);
  const [isDragging, setIsDragging] = useState(false);
  const selected = selectedTime?.getTime() ?? start;
  const place = useSharedValue((selected - start) / (end - start));
  useEffect(() => place.set((selected - start) / (end - start)), [place, selected, start, end]);
  useEffect(() => measurePerformance?.(), [measurePerformance, metrics]);

  const { maybeNavigateToChartItem, navigateToIcon } = useTappableZones({
    enabled: display.tappableZonesEnabled || display.tappableIconsEnabled || false,
    zones,
    entries,
    displayRange: range,
  });
  const timeAt = (share: number) => Math.round(start + share * (end - start));
  const select = (share: number) => {
    const time = new Date(timeAt(share));
    place.set(share);
    setSelectedTime(time);
    display.onTimeSelected?.(time);
  };
  const open = (share: number, touchY: number): boolean => {
    if (display.tappableZonesEnabled) return maybeNavigateToChartItem(timeAt(share));
    const touch = { x: share * rangeWidth(view, drawnZoom), y: touchY };
    const placeOf = (entry: ChartEntry) => ({ x: x(entry.x) * drawnZoom, y: y(entry.y) });
    return navigateToIcon(findTouchedIcon(entries, placeOf, touch, display.activeEntryId));
  };
  const content = useAnimatedRef<View>();
  const gesture = useGlucoseChartGesture({
    view,
    drawnZoom,
    content,
    canZoom: zoomEnabled,
    onTap: (share, touchY) => {
      if (!open(share, touchY)) select(share);
    },
    onDrag: select,
    onDragIsActive: (isActive) => {
      setIsDragging(isActive);
      display.onUserIsInteracting?.(isActive);
    },
    onZoomed: (zoom) => onZoomed?.(zoom),
  });

  const description = useMemo(
    () => (isAppDrawn ? describeGlucose(metrics, hardBoundaries) : undefined),
    [isAppDrawn, metrics, hardBoundaries],
  );
  const isSelectionShown =
    selectedTime && (showActiveTime || isDragging) && start <= selected && selected <= end;
  return (
    <View style={[{ height: chartHeight, width: chartWidth }, display.style]}>
      <View accessibilityLabel={description} accessibilityRole="image" accessible style={styles.words} />
      <GestureDetector gesture={gesture} touchAction={isTurned ? 'none' : 'pan-y'}>
        <View collapsable={false} ref={content} style={[styles.content, { width }]}>
          <View style={{ height }}>
            {dark && <Chart.BackgroundGradient />}
            {!display.hideGridlines && (
              <ChartCanvas>
                <Chart.Gridlines
                  contentWidth={width}
                  edgePadding={BEFORE_LEVELS}
                  valuesToShow={
                    yAxisValuesToShow.length ? yAxisValuesToShow : Chart.GLUCOSE_GRIDLINE_VALUES_TO_SHOW
                  }
                  y={y}
                  yAxisPosition={yAxisValuesToShow.length ? 'right' : 'none'}
                />
              </ChartCanvas>
            )}
            <GlucoseChartDrawing
              drawnZoom={drawnZoom}
              height={height}
              highlightExerciseSegments={display.highlightExerciseSegments ?? false}
              key={drawnZoom}
              metrics={metrics}
              spikes={spikes}
              view={view}
              width={width}
              x={lineScale}
              y={y}
              zones={isAppDrawn ? zones : NO_ZONES}
            />
            {isAppDrawn && (
              <MovingLayer style={{ opacity: isDragging && !isEventGlucoseChart ? DIMMED : 1 }} view={view}>
                {spikes && (
                  <GlucoseChartPeaks
                    selectedPlace={isSelectionShown ? place : undefined}
                    spikes={spikes}
                    view={view}
                    x={x}
                    y={y}
                  />
                )}
                <GlucoseChartIcons
                  activeEntryId={display.activeEntryId}
                  drawnZoom={drawnZoom}
                  entries={entries}
                  largerSize={largerElements}
                  view={view}
                  x={x}
                  y={y}
                />
              </MovingLayer>
            )}
            {display.calloutInfo && (
              <ChartCanvas>
                <Chart.Callout
                  calloutInfo={display.calloutInfo}
                  contentWidth={width}
                  data={metrics}
                  show={!isDragging}
                  x={axisScale}
                  y={y}
                />
              </ChartCanvas>
            )}
            {isSelectionShown && point && (
              <GlucoseChartSelection
                displayValue={glucoseDisplayValue(
                  point,
                  hardBoundaries.lowerBound,
                  hardBoundaries.upperBound,
                )}
                hasButton={display.addLogFromTooltip ?? false}
                isDragging={isDragging}
                largerSize={largerElements}
                place={place}
                showTime={!showActiveTimeInAxis}
                time={selectedTime}
                value={point.value}
                view={view}
                y={y}
              />
            )}
          </View>
          {zoomEnabled ? (
            <MovingTimeAxis drawnZoom={drawnZoom} view={view} x={x} />
          ) : (
            <Chart.TimeAxis
              activeTime={showActiveTimeInAxis && isSelectionShown ? selected : undefined}
              // Its scale begins behind the room at the left edge.
              contentInsetLeft={0}
              contentInsetRight={EDGE}
              style={styles.axis}
              timeScale={axisScale}
            />
          )}
        </View>
      </GestureDetector>
      {yAxisValuesToShow.length > 0 && (
        <>
          <View aria-hidden style={styles.levels}>
            <Chart.YAxis valuesToShow={yAxisValuesToShow} y={y} />
          </View>
          <GlucoseChartYAxisUnit />
        </>
      )}
      {display.showDexcomAttribution && <GlucoseChartDexcomAttribution />}
      {display.showSteloAttribution && (
        <GlucoseChartSteloAttribution row={display.showDexcomAttribution ? 1 : 0} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  axis: { height: Chart.X_AXIS_HEIGHT },
  content: { overflow: 'hidden' },
  words: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  levels: {
    bottom: Chart.X_AXIS_HEIGHT,
    pointerEvents: 'none',
    position: 'absolute',
    right: Chart.Y_AXIS_RIGHT_PADDING,
    top: 0,
    width: Chart.GLUCOSE_Y_AXIS_WIDTH,
  },
});
