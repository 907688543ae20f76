/*
 * Lays the days out in a horizontal list, one chart width per day, beside a fixed axis of levels,
 * and lets a parent move it to a moment through a ref. The list exists only after the view has
 * been measured, so the wanted moment is kept in a ref and applied again whenever the list's
 * content changes size. The axis and the days take the same level scale, which keeps labels and
 * curves aligned.
 */
import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { startOfDay } from 'date-fns/startOfDay';
import { memo, type Ref, useCallback, useImperativeHandle, useRef, useState } from 'react';
import { FlatList, type LayoutChangeEvent, StyleSheet, View } from 'react-native';

import { Chart } from '@/components/charts/Chart';
import type { ChartGlucosePoint } from '@/data/glucose/ChartGlucosePoint';
import { useMinMaxGlucoseDisplayRange } from '@/data/glucose/useMinMaxGlucoseDisplayRange';
import { formatDate } from '@/lib/dateHelper/formatDate';

import { IgnoreGlucoseChartItem } from './IgnoreGlucoseChartItem';
import { CHART_CONTENT_HEIGHT, CHART_HEIGHT, CHART_TOP_INSET } from './ignoreGlucoseChartLayout';

export interface IgnoreGlucoseChartHandle {
  /** Moves the strip so that the moment stands in its middle. */
  updateChartDate: (time: Date) => void;
}

interface IgnoreGlucoseChartRendererProps {
  ref?: Ref<IgnoreGlucoseChartHandle>;
  /**
   * Read on the first render only, as the moment to begin with; later moves go through the handle.
   */
  startDate: Date;
  metricsByDay: Record<string, ChartGlucosePoint[]>;
  /** "yyyy-MM-dd", the oldest first. */
  daysForGlucose: readonly string[];
}

/** The lowest level lies on the lower edge. */
const HALF_LABEL = 8;
const MINUTES_OF_DAY = 24 * 60;
/**
 * One shared array, so that days without points keep the same prop and memo can skip them.
 */
const NO_POINTS: ChartGlucosePoint[] = [];

/** The days side by side, each as wide as the chart. */
export const IgnoreGlucoseChartRenderer = memo(function IgnoreGlucoseChartRenderer({
  ref,
  startDate,
  metricsByDay,
  daysForGlucose,
}: IgnoreGlucoseChartRendererProps) {
  const [width, setWidth] = useState(0);
  const list = useRef<FlatList<string>>(null);
  const shown = useRef(startDate);
  const { max, min } = useMinMaxGlucoseDisplayRange();
  const glucoseScale = Chart.useLinearScale({
    min,
    max,
    contentHeight: CHART_CONTENT_HEIGHT,
    contentInsetTop: CHART_TOP_INSET,
  });

  const centre = useCallback(
    (time: Date) => {
      const index = daysForGlucose.indexOf(formatDate(time));
      // A day outside the list or a width not yet measured leaves the strip where it is.
      if (index < 0 || !width) return;
      const share = differenceInMinutes(time, startOfDay(time)) / MINUTES_OF_DAY;
      // With a width of 400, 18:00 on the day at index 3 gives (3 + 0.75 - 0.5) * 400 = 1300. The
      // moment itself lies at 1500, the middle of the view from 1300 to 1700.
      list.current?.scrollToOffset({ animated: false, offset: (index + share - 0.5) * width });
    },
    [daysForGlucose, width],
  );
  useImperativeHandle(
    ref,
    () => ({
      updateChartDate(time) {
        // Stored before the attempt, so that a call made before the layout is known still takes
        // effect once the list has its size.
        shown.current = time;
        centre(time);
      },
    }),
    [centre],
  );
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width);
  return (
    <View onLayout={measure} style={styles.chart}>
      <View style={styles.levels}>
        <Chart.YAxis valuesToShow={Chart.GLUCOSE_AXIS_VALUES_TO_SHOW} y={glucoseScale} />
      </View>
      {width > 0 && (
        <FlatList
          bounces={false}
          data={daysForGlucose}
          decelerationRate="fast"
          getItemLayout={(_, index) => ({ index, length: width, offset: width * index })}
          horizontal
          keyExtractor={(day) => day}
          // Only now is the strip long enough to be moved.
          onContentSizeChange={() => centre(shown.current)}
          ref={list}
          renderItem={({ item: day }) => (
            <IgnoreGlucoseChartItem
              contentWidth={width}
              day={day}
              glucoseScale={glucoseScale}
              metrics={metricsByDay[day] ?? NO_POINTS}
            />
          )}
          scrollEventThrottle={32}
          showsHorizontalScrollIndicator={false}
          windowSize={3}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  chart: { height: CHART_HEIGHT },
  levels: { height: CHART_CONTENT_HEIGHT + HALF_LABEL, position: 'absolute', right: 14, top: 0, width: 25 },
});
