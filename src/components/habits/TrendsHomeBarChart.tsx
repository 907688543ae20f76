/*
 * Draws daily values as small bars and the targets that held on those days as dashed lines over
 * them. The width is measured first, then the scales turn times and values into positions, with
 * one vertical scale for bars and lines so that they can be compared. A bar takes the tint when
 * its day met the target in force at that time. All bars are equally tall; their position sets the
 * visible height, and the container clips the rest.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { G, Line, Rect } from 'react-native-svg';

import { ChartCanvas } from '@/components/charts/ChartCanvas';
import { useChartBandScale, useChartLinearScale, useChartTimeScale } from '@/components/charts/chartScales';
import type { TargetLine } from '@/data/habit-targets/useTrendLinesForMetric';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { useTheme } from '@/design-system/theme/useTheme';

const HEIGHT = 34;
const RIGHT_INSET = 4;
const BAR = { radius: 2, width: 8 };
/** So that the lower corners lie below the edge. */
const BAR_HEIGHT = 35;
/**
 * Keeps the highest target below the upper edge, where its line would be half clipped. With a
 * target of 100 and no value above 80 the scale ends at about 115, so the line lies at some 87
 * percent of the height.
 */
const ROOM_OVER_TARGET = 1.15;
/**
 * Keeps the scale from collapsing to nothing when there are no targets and all values are 0, and
 * tiny values from filling the chart.
 */
const LOWEST_MAXIMUM = 10;

export interface DatesAndValues {
  /** The beginning of each day, the earliest first. */
  timestamps: number[];
  /**
   * Belongs to timestamps by index; a day without a value is drawn as 0.
   */
  values: number[];
}

interface TrendsHomeBarChartProps {
  datesAndValues: DatesAndValues;
  trendLines?: TargetLine[];
  /** Of the days on which the target was met. */
  chartTint?: string;
  /** For a limit: a day is met while it stays under the line. */
  shouldInvertHighlight?: boolean;
}

/** A week in small bars, with the targets of its days as dashed lines. */
export const TrendsHomeBarChart = memo(function TrendsHomeBarChart({
  datesAndValues: { timestamps, values },
  trendLines = [],
  chartTint,
  shouldInvertHighlight = false,
}: TrendsHomeBarChartProps) {
  const { colors, dark } = useTheme();
  // Stays 0 until the first layout, and nothing is drawn before that, since the horizontal scales
  // would have no room to spread the days in.
  const [width, setWidth] = useState(0);
  // The leading 0 matters without trend lines: Math.max of nothing is -Infinity.
  const highestTarget = Math.max(0, ...trendLines.map(({ value }) => value));
  const max = Math.max(LOWEST_MAXIMUM, ROOM_OVER_TARGET * highestTarget, ...values);
  const y = useChartLinearScale({ min: 0, max, contentHeight: HEIGHT });
  const bands = useChartBandScale({
    domain: timestamps,
    contentWidth: width,
    contentInsetRight: RIGHT_INSET,
  });
  // With no days both ends fall back to 0, so the time scale still gets numbers.
  const [first = 0, last = 0] = [timestamps.at(0), timestamps.at(-1)];
  // Gives the place of a moment, whereas a bar reaches 8 further to the right. A line that ends on
  // the last day or later is therefore drawn 8 longer below, to run over the whole last bar.
  const x = useChartTimeScale({ min: first, max: last, contentWidth: width });

  const plain = dark ? colors.text.tertiary : colors.text.tertiary + HexOpacity.percent45;
  const colorOf = (timestamp: number, value: number) => {
    // A target holds from its start up to, but not including, its end, so a day that begins just
    // when one target gives way to the next is measured by the new one.
    const target = trendLines.find(({ start, end }) => start <= timestamp && timestamp < end);
    // At exactly the target a goal is met but a limit is not: with 10 against 10, the first test
    // is 10 >= 10 and the inverted one 10 < 10.
    const isMet = target && (shouldInvertHighlight ? value < target.value : value >= target.value);
    return chartTint && isMet ? chartTint : plain;
  };
  const lineColor = chartTint ? chartTint + HexOpacity.percent50 : plain;
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.chart}>
      {width > 0 && (
        <ChartCanvas>
          <G id="step-count-bars">
            {timestamps.map((timestamp, index) => {
              // A value of 0 is placed at HEIGHT - 1, which is 33, and leaves a stub one unit
              // high, so that an empty day still keeps its visible place in the row.
              const value = values[index] ?? 0;
              return (
                <Rect
                  fill={colorOf(timestamp, value)}
                  height={BAR_HEIGHT}
                  key={timestamp}
                  rx={BAR.radius}
                  width={BAR.width}
                  x={bands(timestamp)}
                  y={value ? y(value) : HEIGHT - 1}
                />
              );
            })}
          </G>
          {trendLines.map(({ start, end, value }) => (
            <Line
              key={start}
              stroke={dark ? colors.text.primary : lineColor}
              strokeDasharray="5 3"
              strokeWidth={2}
              x1={x(start)}
              x2={x(end) + (end >= last ? BAR.width : 0)}
              y1={y(value)}
              y2={y(value)}
            />
          ))}
        </ChartCanvas>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  chart: { flexDirection: 'row', height: HEIGHT, overflow: 'hidden', width: '100%' },
});
