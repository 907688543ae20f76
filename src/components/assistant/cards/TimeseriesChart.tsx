/*
 * Draws a list of loosely typed points as a line over time, with a value axis on the right and a
 * few time labels below. The exported component puts a boundary around Content, which measures the
 * width it is given and then mounts Drawing. Drawing turns the data into points, finds the levels
 * they need and builds one scale for each direction. The line, the dots, the gridlines and both
 * axes use these two scales, which keeps them aligned.
 */
import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import { memo, useMemo, useState } from 'react';
import { View } from 'react-native';
import { Circle, Rect } from 'react-native-svg';

import { TIME_AXIS_FONT_SIZE } from '@/components/charts/axisFontSize';
import { Chart } from '@/components/charts/Chart';
import { ChartCanvas } from '@/components/charts/ChartCanvas';
import { describePoints } from '@/components/charts/describePoints';
import { HorizontalAxis } from '@/components/charts/HorizontalAxis';
import { useAxisColor } from '@/components/charts/useAxisColor';
import type { ChartMetadata } from '@/data/assistant/chartMetadata';
import { formatChartValue, getTextOfPoint, timeseriesChartSubtitle } from '@/data/assistant/chartTexts';
import { type ChartConfig, getValueOfPoint } from '@/data/assistant/parseChartToolData';
import { Card } from '@/design-system/cards/Card';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';

import { ChartFallback } from './ChartFallback';
import { ChartRenderBoundary } from './ChartRenderBoundary';

const HEIGHT = 150;
const TOP = 12;
/** Half a label, which can stand at the lowest level. */
const BOTTOM = 8;
/**
 * At most this many time labels stand on the axis.
 */
const LABELS = 5;
/**
 * With more points than this the line is drawn without dots.
 */
const MOST_DOTS = 14;
/**
 * Share of the span between the lowest and the highest value that is left free at either end.
 */
const ROOM_ABOVE = 0.1;

type TimeseriesChartProps = Pick<ChartConfig, 'chartMetadata' | 'data' | 'title'>;

interface Point {
  /** Its place in the list, which is where it stands from left to right. */
  time: number;
  value: number;
  /**
   * Empty if the time cannot be read. The point is still drawn then, but the axis skips it.
   */
  label: string;
}

/** Times stay as they are written, wherever the phone is now. One that cannot be read has no label. */
function labelOf(point: unknown, chartType: ChartMetadata['chartType']): string {
  const isOfDay = chartType === 'granular';
  // Cutting the text drops the offset, so parseISO takes the written clock time as local time.
  // '2026-05-20T07:30:00-04:00' is cut to '2026-05-20T07:30:00' and gives '7 AM'.
  const date = parseISO(getTextOfPoint(point, isOfDay ? 'time' : 'date').slice(0, isOfDay ? 19 : 10));
  return isValid(date) ? format(date, isOfDay ? 'h a' : 'MMM d') : '';
}

/**
 * A point without a value is left out, but the others keep their index in the full list. If the
 * second of three has none, the remaining two stand at 0 and 2.
 */
const toPoints = (data: unknown[], { primaryField, chartType }: ChartMetadata): Point[] =>
  data.flatMap((point, time) => {
    const value = getValueOfPoint(point, primaryField);
    return value === undefined ? [] : [{ time, value, label: labelOf(point, chartType) }];
  });

/** The levels between which the chart draws: what the service suggests, and all that the points need. */
function boundsOf(points: Point[], range: ChartMetadata['range']) {
  const values = points.map(({ value }) => value);
  const [lowest, highest] = [Math.min(...values), Math.max(...values)];
  // Values from 90 to 140 get a room of 5. If all values are equal the span is 0, so a tenth of
  // the value is taken, or 0.1 for zero; otherwise both levels would be the same.
  const room = ROOM_ABOVE * (highest - lowest || Math.abs(highest) || 1);
  // A suggested range can widen the levels but never cut off a point. Values from 92 to 131 need
  // 88.1 to 134.9, so a range of 70 to 180 holds; a value of 200 would push the top above 180.
  return {
    min: Math.min(range?.min ?? Infinity, lowest - room),
    max: Math.max(range?.max ?? -Infinity, highest + room),
  };
}

function Drawing({ data, chartMetadata, width }: TimeseriesChartProps & { width: number }) {
  const { colors } = useTheme();
  const axisColor = useAxisColor();
  const points = useMemo(() => toPoints(data, chartMetadata), [data, chartMetadata]);
  const { min, max } = boundsOf(points, chartMetadata.range);
  const levels = { min, max, contentHeight: HEIGHT, contentInsetBottom: BOTTOM, contentInsetTop: TOP };
  const y = Chart.useLinearScale(levels);
  // The suffix is emptied because the unit already stands in the head of the card, and the
  // description adds it by itself.
  const write = (value: number) => formatChartValue(value, { ...chartMetadata.formatParams, suffix: '' });
  const description = describePoints(
    points.map(({ label, value }) => ({
      value,
      text: () =>
        `${write(value)}${chartMetadata.unit === '%' ? '' : ` ${chartMetadata.unit}`} ${label}`.trim(),
    })),
  );
  // The width of the value axis is estimated from the longer of the two end labels, not measured:
  // three characters give 8 + 7 * 3 = 29. The drawing gets what is left.
  const labelWidth = 8 + 7 * Math.max(write(max).length, write(min).length);
  const contentWidth = width - labelWidth;
  // The scale ends at the last index of data, not of points, because time counts the points that
  // were left out too.
  const x = Chart.useValueScale({
    min: 0,
    max: data.length - 1,
    contentWidth,
    contentInsetLeft: 4,
    contentInsetRight: 4,
  });
  // A label stands where its hour or its day begins.
  const beginnings = points.filter(({ label }, index) => label && label !== points[index - 1]?.label);
  // Twelve beginnings give a step of 3, and the filter below keeps the indices 1, 4, 7 and 10.
  // With no beginnings the step is 0, but then the filter has nothing to divide.
  const step = Math.ceil(beginnings.length / LABELS);
  // Decides whether the target band is drawn. In SVG y grows downwards, so the band starts at the
  // upper limit and its height is the y of the lower limit minus that of the upper one.
  const isGlucose = chartMetadata.unit === 'mg/dL';
  return (
    <View style={{ height: HEIGHT + Chart.X_AXIS_HEIGHT }}>
      <View style={{ height: HEIGHT }}>
        <ChartCanvas description={description}>
          {isGlucose && (
            <Rect
              fill={colors.background.positive}
              height={Math.max(0, y(Chart.GLUCOSE_MIN_TARGET_VALUE) - y(Chart.GLUCOSE_MAX_TARGET_VALUE))}
              width={contentWidth}
              x={0}
              y={y(Chart.GLUCOSE_MAX_TARGET_VALUE)}
            />
          )}
          <Chart.Gridlines contentWidth={contentWidth} y={y} />
          <Chart.DataLine data={points} strokeColor={colors.text.interactive} x={x} y={y} />
          {points.length <= MOST_DOTS &&
            points.map(({ time, value }) => (
              <Circle cx={x(time)} cy={y(value)} fill={colors.text.interactive} key={time} r={3} />
            ))}
        </ChartCanvas>
        <View style={{ bottom: 0, position: 'absolute', right: 0, top: 0, width: labelWidth }}>
          <Chart.YAxis formatDisplayValue={write} y={y} />
        </View>
      </View>
      <HorizontalAxis
        color={axisColor}
        contentInsetLeft={4}
        contentInsetRight={4}
        fontSize={TIME_AXIS_FONT_SIZE}
        lineColor={colors.divider}
        range={x.range()}
        style={{ height: Chart.X_AXIS_HEIGHT, width: contentWidth }}
        ticks={beginnings
          .filter((_, index) => index % step === Math.floor(step / 2))
          .map(({ time, label }) => ({ x: x(time), text: label }))}
      />
    </View>
  );
}

function Content({ data, title, chartMetadata }: TimeseriesChartProps) {
  const styles = createStyles(useTheme());
  // Zero until the first layout. Drawing waits for a real width, since its scales are built from
  // it, and rounding keeps tiny layout shifts from drawing again.
  const [width, setWidth] = useState(0);
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <Footnote color="secondary" style={styles.caption}>
          {timeseriesChartSubtitle(title, data, chartMetadata)}
        </Footnote>
        <Footnote color="tertiary">{chartMetadata.unit}</Footnote>
      </View>
      <View onLayout={({ nativeEvent }) => setWidth(Math.round(nativeEvent.layout.width))}>
        {width > 0 && <Drawing chartMetadata={chartMetadata} data={data} title={title} width={width} />}
      </View>
    </Card>
  );
}

/** What a tool has found, drawn along its points. */
export const TimeseriesChart = memo(function TimeseriesChart(props: TimeseriesChartProps) {
  const { data, title, chartMetadata } = props;
  const { primaryField, chartType } = chartMetadata;
  // A boundary catches only what throws below it, so the points are read and drawn inside Content.
  // The reset key changes with the title or the number of points, not with the values alone.
  return (
    <ChartRenderBoundary
      fallback={<ChartFallback title={title} />}
      logContext={{ primaryField, chartType, chartDataPointCount: data.length }}
      resetKey={`${title} ${data.length}`}>
      <Content {...props} />
    </ChartRenderBoundary>
  );
});

/**
 * The caption takes the free width, which pushes the unit to the right edge.
 */
const createStyles = stylesFromTheme(({ borderRadii, spacing }) => ({
  card: { borderRadius: borderRadii.lgxl, gap: spacing.s, marginVertical: 0, padding: spacing.m },
  head: { flexDirection: 'row', gap: spacing.s },
  caption: { flex: 1 },
}));
