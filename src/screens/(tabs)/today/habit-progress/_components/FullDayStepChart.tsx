/*
 * Draws steps as half-hour bars and lets the member select one by touch. Raw steps are summed into
 * half hours, spread over the display range as points, and placed by scales that depend on the
 * measured width. A touch is stored as a time, from which the selected point, its bar colour and
 * the tooltip follow.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Rect } from 'react-native-svg';

import { Chart } from '@/components/charts/Chart';
import { ChartCanvas } from '@/components/charts/ChartCanvas';
import { type StepChartPoint, useStepCountZoneChartMetrics } from '@/data/steps/useStepCountZoneChartMetrics';
import type { UiStep } from '@/data/steps/useStepsInRange';
import { useTheme } from '@/design-system/theme/useTheme';
import { DEVICE_TIME_FORMAT, formatDate } from '@/lib/dateHelper/formatDate';
import { countOf } from '@/lib/plural';

import { sumSteps } from '../_utils/sumSteps';

/**
 * The sums and the chart points must use the same length, or the bars would not match their
 * samples.
 */
const MINUTES = 30;
const HEIGHT = 150;
const CONTENT_HEIGHT = HEIGHT - Chart.X_AXIS_HEIGHT;
const LABELS_WIDTH = 38;
const RIGHT_INSET = LABELS_WIDTH + Chart.Y_AXIS_RIGHT_PADDING;
const TOP_INSET = Chart.TopInset.TOOLTIP_METRIC_ONLY_NORMAL;
/**
 * Keeps a quiet day from looking busy: with 40 steps at most, the axis still goes up to 100.
 */
const LOWEST_MAXIMUM = 100;
/**
 * Leaves a tenth above the highest bar, so a maximum of 2000 steps gives an axis up to 2200.
 */
const HEADROOM = 1.1;
const TICKS = 3;

const write = ({ value }: StepChartPoint) => countOf(value, 'step');

interface FullDayStepChartProps {
  steps: readonly UiStep[];
  displayRange: readonly [start: number, end: number];
  color: string;
}

/** A day's steps in half hours. A tap or a drag tells how many a bar stands for. */
export function FullDayStepChart({ steps, displayRange, color }: FullDayStepChartProps) {
  const { colors } = useTheme();
  // Zero until the first layout. Bars and tooltip are left out until then, as they have no room to
  // be placed in.
  const [width, setWidth] = useState(0);
  const [selectedTime, setSelectedTime] = useState<Date | null>(null);
  const [isDragging, setIsDragging] = useState(false);

  const samples = useMemo(() => sumSteps(steps, MINUTES), [steps]);
  const points = useStepCountZoneChartMetrics(samples, displayRange, MINUTES);
  const timestamps = useMemo(() => points.map(({ timestamp }) => timestamp), [points]);
  // The leading 0 covers a chart without points, where the maximum would otherwise be minus
  // infinity.
  const most = Math.max(0, ...points.map(({ value }) => value));
  // On a day without steps nothing is found, and the canvas gets no description. Among equal half
  // hours the first one is named.
  const busiest = points.find(({ value }) => value > 0 && value === most);
  const description =
    busiest && `Most at ${formatDate(busiest.timestamp, DEVICE_TIME_FORMAT)}: ${write(busiest)}`;
  const [min, max] = displayRange;
  const horizontal = { contentWidth: width, contentInsetRight: RIGHT_INSET };
  // Time scale and band scale share width and inset, so that a touched time and the bar drawn
  // there belong together.
  const x = Chart.useTimeScale({ min, max, ...horizontal });
  const bands = Chart.useBandScale({ domain: timestamps, ...horizontal });
  const y = Chart.useLinearScale({
    min: 0,
    max: Math.max(LOWEST_MAXIMUM, HEADROOM * most),
    contentHeight: CONTENT_HEIGHT,
    contentInsetTop: TOP_INSET,
  });
  const [selected, selectedIndex] = Chart.useSelectedDataPoint(selectedTime, points);
  // A touch to the right of the present selects the present, since later half hours have no steps
  // to tell.
  const select = (touch: { x: number }) =>
    setSelectedTime(new Date(Math.min(x.invert(touch.x).getTime(), Date.now())));
  // Each bar is as tall as the whole content and starts at its value, so its lower part runs out
  // of the box. A half hour without steps starts one unit above the zero line and remains visible
  // as a thin mark. The time axis marks the selected time only during a drag, while the tooltip
  // also stays after a tap.
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.chart}>
      <View style={styles.content}>
        <Chart.InteractionHandlers
          onLongPressOrLongPressDrag={select}
          onLongPressOrLongPressDragIsActive={({ isActive }) => setIsDragging(isActive)}
          onSingleTap={select}>
          <ChartCanvas description={description}>
            <Chart.Gridlines
              contentWidth={width}
              edgePadding={RIGHT_INSET}
              numberOfTicks={TICKS}
              y={y}
              yAxisPosition="right"
            />
            {width > 0 &&
              points.map(({ timestamp, value }, index) => (
                <Rect
                  fill={index === selectedIndex ? colors.text.primary : color}
                  height={CONTENT_HEIGHT}
                  key={timestamp}
                  rx={value ? bands.bandwidth() / 2 : 1}
                  width={bands.bandwidth()}
                  x={bands(timestamp)}
                  y={y(value) - 1}
                />
              ))}
            {width > 0 && selected && (
              <Chart.SelectionTooltip
                displayValue={write(selected)}
                height={CONTENT_HEIGHT}
                showTime={false}
                time={selectedTime}
                value={selected.value}
                width={width}
                x={x}
                y={y}
              />
            )}
          </ChartCanvas>
        </Chart.InteractionHandlers>
      </View>
      <Chart.TimeAxis
        activeTime={isDragging ? selectedTime?.getTime() : null}
        contentInsetLeft={0}
        contentInsetRight={RIGHT_INSET}
        style={{ height: Chart.X_AXIS_HEIGHT }}
        timeScale={x}
      />
      <View pointerEvents="none" style={styles.labels}>
        <Chart.YAxis numberOfTicks={TICKS} y={y} />
      </View>
    </View>
  );
}

/**
 * The hidden overflow cuts off the lower part of the bars, which leaves them round at the top and
 * straight at the bottom.
 */
const styles = StyleSheet.create({
  chart: { height: HEIGHT },
  content: { height: CONTENT_HEIGHT, overflow: 'hidden' },
  labels: {
    height: CONTENT_HEIGHT,
    position: 'absolute',
    right: Chart.Y_AXIS_RIGHT_PADDING,
    top: 0,
    width: LABELS_WIDTH,
  },
});
