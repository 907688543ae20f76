/*
 * Draws a goal's measurements as curves over time, with the target as a dashed line and a tooltip
 * for the touched day. The points set the ranges of two scales, x for time and y for value, which
 * curves, dots, axes, target and selection share so that they stay aligned. Touches go to the
 * selection hook, whose result moves the vertical rule, enlarges the dots and feeds the tooltip.
 * The canvas waits until the layout has reported a width, and a placeholder replaces the chart
 * when no line has two points.
 */
import { curveMonotoneX, line as createLine } from 'd3-shape';
import { Fragment, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Circle, Line, Path } from 'react-native-svg';

import { Chart } from '@/components/charts/Chart';
import { ChartCanvas } from '@/components/charts/ChartCanvas';
import { useGoalInfo } from '@/data/goals/goalInfo';
import type { ProgramGoal } from '@/data/programs/ProgramGoal';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraSvgText } from '@/design-system/typography/TideraSvgText';
import { TideraText } from '@/design-system/typography/TideraText';
import { formatDate, MONTH_ABBREV_AND_DAY_OF_MONTH_FORMAT } from '@/lib/dateHelper/formatDate';

import { type GoalChartLine, type GoalChartPoint, useGoalChartLines } from '../_data/useGoalChartLines';
import { useGoalChartSelection } from '../_data/useGoalChartSelection';
import { getValueRange } from '../_utils/getValueRange';
import { GoalChartTooltip } from './GoalChartTooltip';

const HEIGHT = 260;
const LEVELS_WIDTH = 40;
/**
 * Wider than LEVELS_WIDTH by 16, so that the first dots keep clear of the level labels.
 */
const LEFT_INSET = 56;
const RIGHT_INSET = 16;
/**
 * Room above the highest value, since the tooltip is placed at the top of the same box.
 */
const TOP_INSET = 80;
const TICKS = 3;
const DOT = { usual: 3, selected: 6 };

interface GoalChartProps {
  goal: ProgramGoal;
  /** Where the period begins. */
  since: number;
}

/**
 * Puts a line into words for the chart's description. With one point, first and last are the same,
 * so only the last is told.
 */
function describeLine({ label, points }: GoalChartLine, unit: string): string {
  const [first, last] = [points[0], points.at(-1)].map(
    (point) =>
      point &&
      `${point.displayValue} ${unit} on ${formatDate(point.timestamp, MONTH_ABBREV_AND_DAY_OF_MONTH_FORMAT)}`,
  );
  return `${label}: ${points.length > 1 ? `from ${first} to ${last}` : last}`;
}

/** What was measured for a goal, against its target. */
export function GoalChart({ goal, since }: GoalChartProps) {
  const { colors } = useTheme();
  const { unit } = useGoalInfo(goal.type);
  const lines = useGoalChartLines(goal, since);
  const [width, setWidth] = useState(0);
  // A missing target counts as 0, and 0 stands for no goal: it is left out of the range, the
  // description and the drawing.
  const target = goal.targetValue ?? 0;

  const points = useMemo(() => lines.flatMap((line) => line.points), [lines]);
  // The target joins the values so that its line stays in view. Measurements from 70 to 80 with a
  // target of 60 give a range of 58 to 82.
  const [lowest, highest] = getValueRange([...points.map(({ value }) => value), ...(target ? [target] : [])]);
  // Sorted as a copy, because points is memoised and must keep its order. Among points of the same
  // moment the one from the lower line comes first, as the sort is stable and the lines are
  // ordered by zIndex.
  const newest = points.toSorted((one, other) => other.timestamp - one.timestamp)[0]?.value ?? 0;
  const times = points.map(({ timestamp }) => timestamp);
  // With no points, Math.min and Math.max would give infinities, hence the zeros.
  const x = Chart.useTimeScale({
    min: times.length ? Math.min(...times) : 0,
    max: times.length ? Math.max(...times) : 0,
    contentWidth: width,
    contentInsetLeft: LEFT_INSET,
    contentInsetRight: RIGHT_INSET,
  });
  const y = Chart.useLinearScale({
    min: lowest,
    max: highest,
    contentHeight: HEIGHT,
    contentInsetTop: TOP_INSET,
    contentInsetBottom: Chart.X_AXIS_HEIGHT,
  });
  const draw = useMemo(
    () =>
      createLine<GoalChartPoint>()
        .x(({ timestamp }) => x(timestamp))
        .y(({ value }) => y(value))
        .curve(curveMonotoneX),
    [x, y],
  );
  // A target of 0 leaves a 0 in the list, which filter(Boolean) removes before the join.
  const description = useMemo(
    () =>
      [...lines.map((line) => describeLine(line, unit)), target && `Goal: ${target} ${unit}`]
        .filter(Boolean)
        .join('. '),
    [lines, target, unit],
  );
  const { selection, select, clear } = useGoalChartSelection(lines, x, LEVELS_WIDTH);

  // Points of different lines can share a timestamp, so the label has to match too.
  const isSelected = (label: string, timestamp: number) =>
    selection?.points.some((point) => point.label === label && point.timestamp === timestamp);

  // Stands after the hooks, so that they run in the same order with or without a chart. One line
  // with two points is enough; the others may then show a lone dot. An empty list also ends here,
  // since every is true for it.
  if (lines.every((line) => line.points.length < 2)) return <GoalChartPlaceholder />;
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <View style={styles.content}>
        <Chart.InteractionHandlers
          onLongPressOrLongPressDrag={select}
          onLongPressOrLongPressDragIsActive={({ isActive }) => !isActive && clear()}
          onSingleTap={select}>
          {width > 0 && (
            <ChartCanvas description={description}>
              {selection && (
                <Line
                  stroke={colors.text.tertiary}
                  x1={x(selection.timestamp)}
                  x2={x(selection.timestamp)}
                  y1={0}
                  y2={HEIGHT}
                />
              )}
              {lines.map(({ color, label, points: drawn }) => (
                <Fragment key={label}>
                  <Path d={draw(drawn) ?? ''} fill="none" stroke={color} strokeWidth={2} />
                  {drawn.map(({ timestamp, value }) => (
                    <Circle
                      cx={x(timestamp)}
                      cy={y(value)}
                      fill={color}
                      key={timestamp}
                      r={isSelected(label, timestamp) ? DOT.selected : DOT.usual}
                    />
                  ))}
                </Fragment>
              ))}
              {target > 0 && <TargetLine isNameBelow={newest >= target} width={width} y={y(target)} />}
            </ChartCanvas>
          )}
        </Chart.InteractionHandlers>
        <View pointerEvents="none" style={styles.levels}>
          <Chart.YAxis numberOfTicks={TICKS} y={y} />
        </View>
        {selection && (
          <GoalChartTooltip {...selection} chartWidth={width} unit={unit} x={x(selection.timestamp)} />
        )}
      </View>
      <Chart.TimeAxis
        contentInsetLeft={LEFT_INSET}
        contentInsetRight={RIGHT_INSET}
        formatType="no-time"
        numberOfTicks={TICKS}
        style={styles.times}
        timeScale={x}
      />
    </View>
  );
}

interface TargetLineProps {
  /** Where the newest value lies on the line or above it, its name would cover it. */
  isNameBelow: boolean;
  width: number;
  y: number;
}

function TargetLine({ isNameBelow, width, y }: TargetLineProps) {
  const { background, text } = useTheme().colors;
  // Shared by both texts, so that the outline and the letters lie exactly on each other. In SVG y
  // grows downwards: with the line at 100, the name's baseline is at 113 below it or at 95 above
  // it.
  const name = {
    children: 'Goal',
    fontSize: 10,
    fontWeight: '700',
    textAnchor: 'end',
    x: width - 5,
    y: isNameBelow ? y + 13 : y - 5,
  } as const;
  return (
    <>
      <Line stroke={text.primary} strokeDasharray="3,3" x1={LEVELS_WIDTH + 4} x2={width} y1={y} y2={y} />
      {/* Sets the name off from a curve that crosses the goal there. */}
      <TideraSvgText {...name} stroke={background.primary} strokeLinejoin="round" strokeWidth={4} />
      <TideraSvgText {...name} fill={text.primary} />
    </>
  );
}

function GoalChartPlaceholder() {
  const theme = useTheme();
  return (
    <View style={createStyles(theme).placeholder}>
      <TideraText color="secondary" style={styles.centred}>
        Not enough data to display a chart.
      </TideraText>
      <TideraText color="secondary" style={styles.centred}>
        {'Keep logging or choose a different time period\nto see your trend.'}
      </TideraText>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { height: HEIGHT },
  levels: { height: HEIGHT, left: 0, position: 'absolute', top: 0, width: LEVELS_WIDTH },
  times: { height: Chart.X_AXIS_HEIGHT },
  centred: { textAlign: 'center' },
});

const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  placeholder: {
    alignItems: 'center',
    backgroundColor: colors.background.glass,
    borderRadius: borderRadii.md,
    gap: spacing.s,
    height: HEIGHT,
    justifyContent: 'center',
    padding: spacing.m,
  },
}));
