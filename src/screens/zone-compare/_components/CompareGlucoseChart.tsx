/*
 * Draws several glucose responses over a common time axis, with levels at the right that stay put
 * while the plot scrolls. Measured width times zoom gives the content width, from which the x
 * scale follows; both axes, the lines and the marker are placed by the same two scales. A pinch or
 * the end of a drag updates the stored placement, and a layout effect moves the ScrollView to it.
 * A spoken description is built from the same points that are drawn.
 */
import { curveLinear } from 'd3-shape';
import { memo, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Line } from 'react-native-svg';

import { Chart } from '@/components/charts/Chart';
import { ChartCanvas } from '@/components/charts/ChartCanvas';
import { TOOLTIP_METRIC_CONTAINER_HEIGHT_NORMAL } from '@/components/charts/chartLayout';
import { GlucoseChartYAxisUnit } from '@/components/glucose/GlucoseChartOverlays';
import { getContentPlacement } from '@/data/glucose/contentPlacement';
import { FadeInAfterLayout } from '@/design-system/layout/FadeInAfterLayout';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1Strong } from '@/design-system/typography/Caption1Strong';

import type { DataSetColor } from '../_data/dataSetColors';
import type { ComparisonPoint, ComparisonView } from '../_data/usePrepareZonesDataForComparison';

const PLOT_HEIGHT = 212;
/**
 * Kept free under the lowest value, and once more between the highest value and the room for the
 * tooltip.
 */
const BELOW_DATA = 12;
/** For the levels at the right. */
const RIGHT_INSET = 32;
/**
 * Multiplied by the zoom: 4 are asked for at scale 1 and 10 at scale 2.5, so zooming in gives
 * finer times.
 */
const TICKS = 4;
/**
 * The relative view marks just zero, the level at which a change is counted from.
 */
const LEVELS = { relative: [0], absolute: Chart.GLUCOSE_COMPARE_GRIDLINE_VALUES_TO_SHOW };

/** A relative response is told as a change, or it would sound like a very low level. */
const describeResponses = (series: CompareGlucoseChartProps['series'], view: ComparisonView) =>
  series
    .flatMap((points, index) => {
      // The maximum of no values would be -Infinity. An empty list is skipped but still counts, so
      // if the second of three is empty, the text names Response 1 and Response 3.
      if (!points.length) return [];
      const highest = Math.max(...points.map(({ value }) => value));
      // Finds the first moment of the peak. With 10 at minute 0 and 42.4 at minutes 30 and 45, the
      // relative text says "highest 42 mg/dL above its start after 30 min".
      const minutes = points.find(({ value }) => value === highest)?.time ?? 0;
      const level = `${Math.round(highest)} mg/dL${view === 'relative' ? ' above its start' : ''}`;
      return `Response ${index + 1}: highest ${level} after ${Math.round(minutes)} min`;
    })
    .join('. ');

interface CompareGlucoseChartProps {
  /** One list for each zone. */
  series: readonly (readonly ComparisonPoint[])[];
  /**
   * Matched to the series by index, so both must be in the same order.
   */
  colors: readonly DataSetColor[];
  /** In minutes. */
  end: number;
  /**
   * Bounds of the vertical scale, in the terms of the active view. They have to change together
   * with the series.
   */
  startY: number;
  endY: number;
  activeSegment: ComparisonView;
}

/** Several responses from their first minute on. It can be pinched; a tap marks a moment. */
export const CompareGlucoseChart = memo(function CompareGlucoseChart({
  series,
  colors,
  end,
  startY,
  endY,
  activeSegment,
}: CompareGlucoseChartProps) {
  const theme = useTheme();
  // Zero until the first layout reports a width, and so is the content width until then.
  const [viewportWidth, setViewportWidth] = useState(0);
  // Kept in one state because an offset makes sense only for the content width that belongs to its
  // scale.
  const [{ scale, offset }, setPlacement] = useState({ scale: 1, offset: 0 });
  // A time in minutes, not a position, so the marker stays on its moment when zooming changes the
  // x scale.
  const [selected, setSelected] = useState<number>();
  const scrollView = useRef<ScrollView>(null);
  // A viewport of 358 at scale 1.5 gives 537.
  const contentWidth = Math.round(viewportWidth * scale);
  const x = Chart.useValueScale({ min: 0, max: end, contentWidth, contentInsetRight: RIGHT_INSET });
  const y = Chart.useLinearScale({
    min: startY,
    max: endY,
    contentHeight: PLOT_HEIGHT,
    contentInsetTop: Chart.TopInset.TOOLTIP_METRIC_AND_TIME_NORMAL + BELOW_DATA,
    contentInsetBottom: BELOW_DATA,
  });
  // A ScrollView keeps its own position, so a new placement has to be applied to it. Doing this in
  // a layout effect, without animation, keeps the wider content from first showing at the old
  // offset. The width is a dependency because it can change while the offset stays the same.
  useLayoutEffect(() => {
    scrollView.current?.scrollTo({ x: offset, animated: false });
  }, [contentWidth, offset]);

  const select = (touch: { x: number }) => setSelected(x.invert(touch.x));
  // The focal point is measured in the content at its present scale and has to be converted to the
  // new one: 300 at scale 1 becomes 450 at scale 1.5.
  const zoomTo = (newScale: number, focalX: number) => {
    const placement = getContentPlacement({
      newScale,
      originScale: scale,
      focalPointX: (focalX * newScale) / scale,
      viewportWidth,
      currX: offset,
    });
    setPlacement({ scale: Math.fround(newScale), offset: Math.round(placement.x) });
  };
  // The same values go to the axis and to the gridlines, so each label has its line.
  const levels = LEVELS[activeSegment];
  // The levels lie outside the ScrollView and so don't move with it. Its own zoom is held at 1,
  // which leaves pinching to the interaction handlers. The end of a drag is stored, as the next
  // zoom has to start from where the content really is. The marker is tested against undefined
  // because minute 0 is a valid choice.
  return (
    <FadeInAfterLayout
      onLayout={({ nativeEvent }) => setViewportWidth(nativeEvent.layout.width)}
      style={styles.chart}>
      <View style={styles.levels}>
        <Chart.YAxis valuesToShow={levels} y={y} />
      </View>
      <GlucoseChartYAxisUnit />
      <ScrollView
        bounces={false}
        horizontal
        maximumZoomScale={1}
        onScrollEndDrag={({ nativeEvent }) => setPlacement({ scale, offset: nativeEvent.contentOffset.x })}
        ref={scrollView}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}>
        <View style={{ width: contentWidth }}>
          <Chart.InteractionHandlers
            onLongPressOrLongPressDrag={select}
            onSingleTap={select}
            onZoom={({ focalX, scale: newScale }) => zoomTo(newScale, focalX)}>
            <View style={styles.plot} testID="glucose-chart-content">
              <ChartCanvas description={describeResponses(series, activeSegment)}>
                <Chart.Gridlines
                  edgePadding={RIGHT_INSET + 4}
                  contentWidth={contentWidth}
                  valuesToShow={levels}
                  y={y}
                  yAxisPosition="right"
                />
                {series.map((points, index) => (
                  <Chart.DataLine
                    curveFactory={curveLinear}
                    dashed={colors[index]?.dashed}
                    data={points}
                    key={index}
                    strokeColor={colors[index]?.color}
                    strokeWidth={theme.dark ? 2.5 : 2}
                    x={x}
                    y={y}
                  />
                ))}
                {selected !== undefined && (
                  <Line
                    stroke={theme.colors.divider}
                    x1={x(selected)}
                    x2={x(selected)}
                    y1={TOOLTIP_METRIC_CONTAINER_HEIGHT_NORMAL}
                    y2={PLOT_HEIGHT}
                  />
                )}
              </ChartCanvas>
            </View>
          </Chart.InteractionHandlers>
          <Chart.LinearAxis
            contentInsetLeft={0}
            contentInsetRight={RIGHT_INSET}
            hideTimeLine
            linearScale={x}
            numberOfTicks={TICKS * scale}
            style={styles.axis}
          />
        </View>
      </ScrollView>
      <Caption1Strong allowFontScaling={false} style={styles.minutes}>
        min
      </Caption1Strong>
    </FadeInAfterLayout>
  );
});

/**
 * The levels end one axis height above the bottom, which gives them the same height as the plot
 * and keeps labels and gridlines level. The unit at the lower left lets touches through to what
 * lies beneath it.
 */
const styles = StyleSheet.create({
  chart: { height: PLOT_HEIGHT + Chart.X_AXIS_HEIGHT },
  levels: {
    bottom: Chart.X_AXIS_HEIGHT,
    position: 'absolute',
    right: Chart.Y_AXIS_RIGHT_PADDING,
    top: 0,
    width: Chart.GLUCOSE_Y_AXIS_WIDTH,
  },
  plot: { height: PLOT_HEIGHT },
  axis: { height: Chart.X_AXIS_HEIGHT },
  minutes: { bottom: 3, left: 0, opacity: 0.65, pointerEvents: 'none', position: 'absolute' },
});
