import { addDays } from 'date-fns/addDays';
import { startOfDay } from 'date-fns/startOfDay';
import { memo, type ReactNode, type Ref, useCallback, useImperativeHandle, useRef, useState } from 'react';
import {
  FlatList,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  View,
} from 'react-native';

import { Chart } from '@/components/charts/Chart';
import type { ChartGlucosePoint } from '@/data/glucose/ChartGlucosePoint';
import { useMinMaxGlucoseDisplayRange } from '@/data/glucose/useMinMaxGlucoseDisplayRange';
import { formatDate, parseDate } from '@/lib/dateHelper/formatDate';

import { GlucoseDayStripItem } from './GlucoseDayStripItem';

export interface GlucoseDayStripHandle {
  /** Moves the strip so that the moment stands in its middle. */
  updateChartDate: (time: Date) => void;
}

interface GlucoseDayStripProps {
  ref?: Ref<GlucoseDayStripHandle>;
  height: number;
  /** "yyyy-MM-dd", the oldest first. */
  days: readonly string[];
  metricsByDay: Record<string, ChartGlucosePoint[]>;
  /** Stands in the middle at first. */
  time: Date;
  showDayNames?: boolean;
  /** The member has moved the strip: this moment is in its middle now. */
  onMoved?: (time: Date) => void;
  /** Lies over the strip and stays in its place. */
  children?: ReactNode;
}

const TOP_INSET = 45;
/** The lowest level lies on the lower edge. */
const HALF_LABEL = 8;
const NO_POINTS: ChartGlucosePoint[] = [];

/** Where a day begins and how long it is: one on which the clock changes has 23 or 25 hours. */
function spanOf(time: Date) {
  const start = startOfDay(time);
  return { start: start.getTime(), length: addDays(start, 1).getTime() - start.getTime() };
}

/** The glucose of days side by side, each as wide as the chart. */
export const GlucoseDayStrip = memo(function GlucoseDayStrip({
  ref,
  height,
  days,
  metricsByDay,
  time,
  showDayNames = false,
  onMoved,
  children,
}: GlucoseDayStripProps) {
  const [width, setWidth] = useState(0);
  const list = useRef<FlatList<string>>(null);
  const shown = useRef(time);
  /** Where the strip was put, as opposed to where the member has moved it. */
  const putAt = useRef<number>(undefined);
  const { max, min } = useMinMaxGlucoseDisplayRange();
  const contentHeight = height - Chart.X_AXIS_HEIGHT;
  const glucoseScale = Chart.useLinearScale({ min, max, contentHeight, contentInsetTop: TOP_INSET });

  const centre = useCallback(
    (moment: Date) => {
      const index = days.indexOf(formatDate(moment));
      if (index < 0 || !width) return;
      const { length, start } = spanOf(moment);
      const middle = (index + (moment.getTime() - start) / length) * width;
      const offset = Math.min(Math.max(middle - width / 2, 0), (days.length - 1) * width);
      putAt.current = offset;
      list.current?.scrollToOffset({ animated: false, offset });
    },
    [days, width],
  );
  useImperativeHandle(
    ref,
    () => ({
      updateChartDate(moment) {
        shown.current = moment;
        centre(moment);
      },
    }),
    [centre],
  );

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { x } = nativeEvent.contentOffset;
    if (putAt.current !== undefined && Math.abs(x - putAt.current) <= 1) return;
    const middle = x / width + 0.5;
    const day = days[Math.floor(middle)];
    if (!day) return;
    putAt.current = undefined;
    const { length, start } = spanOf(parseDate(day));
    shown.current = new Date(start + (middle % 1) * length);
    onMoved?.(shown.current);
  };
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width);
  return (
    <View onLayout={measure} style={{ height }}>
      {width > 0 && (
        <FlatList
          bounces={false}
          data={days}
          decelerationRate="fast"
          getItemLayout={(_, index) => ({ index, length: width, offset: width * index })}
          horizontal
          keyExtractor={(day) => day}
          // Only now is the strip long enough to be moved.
          onContentSizeChange={() => centre(shown.current)}
          onScroll={onMoved && follow}
          ref={list}
          renderItem={({ item: day }) => (
            <GlucoseDayStripItem
              contentHeight={contentHeight}
              contentWidth={width}
              day={day}
              glucoseScale={glucoseScale}
              metrics={metricsByDay[day] ?? NO_POINTS}
              showName={showDayNames}
            />
          )}
          scrollEventThrottle={32}
          showsHorizontalScrollIndicator={false}
          windowSize={3}
        />
      )}
      <View style={[styles.levels, { height: contentHeight + HALF_LABEL }]}>
        <Chart.YAxis isOverData valuesToShow={Chart.GLUCOSE_AXIS_VALUES_TO_SHOW} y={glucoseScale} />
      </View>
      <View pointerEvents="none" style={StyleSheet.absoluteFill}>
        {children}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  levels: { pointerEvents: 'none', position: 'absolute', right: 14, top: 0, width: 25 },
});
