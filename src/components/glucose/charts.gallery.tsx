/*
 * Renders the day chart, the axes and the score with made-up data, to show their states side by
 * side. The data is built once, when the module loads, on a scale of hours after START: a formula
 * gives the readings, from which the points and the places of the logs are worked out. Measured
 * finds the width and passes it to its child, which makes its scales from it and hands them to the
 * parts it draws.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { interpolateColor, useDerivedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { Svg } from 'react-native-svg';

import { Chart } from '@/components/charts/Chart';
import { calculateDynamicYValues } from '@/components/charts/chartDomains';
import { type ChartItem, formatEntries } from '@/data/glucose/ChartEntry';
import type { ChartGlucosePoint } from '@/data/glucose/ChartGlucosePoint';
import { getChartMetrics } from '@/data/glucose/getChartMetrics';
import type { ChartSpike } from '@/data/glucose/getChartSpikeStates';
import { glucoseDisplayValue } from '@/data/glucose/glucoseDisplayValue';
import type { UiZone } from '@/data/zones/UiZone';
import { Sample } from '@/design-system/gallery/Sample';
import { scoreColors } from '@/design-system/theme/scoreColors';
import { useTheme } from '@/design-system/theme/useTheme';
import { HOUR_MS } from '@/lib/dateHelper/units';

import { GlucoseChartGradientDataLine } from './GlucoseChartGradientDataLine';
import { GlucoseChartSpikes } from './GlucoseChartSpikes';
import { ScoreIndicator } from './ScoreIndicator';

const HEIGHT = 240;
const CONTENT_HEIGHT = HEIGHT - Chart.X_AXIS_HEIGHT;
/**
 * Rounded down to a whole hour and fixed at load. START lies 22 hours before it and END 2 hours
 * after, so the range is 24 hours long and its last two hours have no readings.
 */
const NOW = Math.floor(Date.now() / HOUR_MS) * HOUR_MS;
const START = NOW - 22 * HOUR_MS;
const END = NOW + 2 * HOUR_MS;
/**
 * Turns hours after START into a timestamp: at(22) is NOW and at(24) is END.
 */
const at = (hours: number) => START + hours * HOUR_MS;

/**
 * A slow wave of 12 around 100, with one bump of 85 at hour 12 and one of 30 at hour 18. At hour
 * 12 the wave stands at about -3.4, so the level is 100 - 3.4 + 85, which rounds to 182.
 */
const levelAt = (hour: number) =>
  100 +
  12 * Math.sin(hour / 2) +
  85 * Math.exp(-((hour - 12) ** 2) / 0.8) +
  30 * Math.exp(-((hour - 18) ** 2));
/**
 * A reading every 5 minutes from hour 0 to hour 22, both included, makes 265. The filter takes out
 * the ten from 5 to 5.75, which leaves 55 minutes between the neighbours of the gap.
 */
const READINGS = Array.from({ length: 22 * 12 + 1 }, (_, index) => index / 12)
  .filter((hour) => hour < 5 || hour > 5.75)
  .map((hour) => ({ time: at(hour), value: Math.round(levelAt(hour)), kind: 'timeseries' }));
const IGNORED = [{ id: 'ignored', type: 'manual', startTime: at(7), endTime: at(8) }];
const DAY = getChartMetrics([START, END], READINGS, [], IGNORED);
/**
 * Written by hand to fit the readings: the peak of 182 is the baseline of 101 plus the delta of
 * 81. A change to levelAt has to be carried over to these numbers.
 */
const SPIKES: ChartSpike[] = [
  {
    key: 'spike',
    startTime: at(11),
    endTime: at(13.2),
    peak: { time: at(12), value: Math.round(levelAt(12)), kind: 'directRead', delta: 81 },
    baseline: 101,
  },
];

/**
 * The id joins type and hours, which keeps SLEEP1.5 and SLEEP4 apart. DayChart refers to FOOD11
 * and NOTE17.5, so moving one of those logs means changing the id there too.
 */
const item = (type: string, hours: number, payload?: ChartItem['payload']): ChartItem => ({
  id: `${type}${hours}`,
  type,
  timestamp: at(hours),
  payload,
  imageKey: null,
  isExcludedFromZone: false,
  machineState: 'COMPLETE',
});
const ITEMS = [
  item('SLEEP', 1.5),
  item('SLEEP', 4, {
    isWake: true,
    wentToBedAt: 0,
    outOfBedAt: 0,
    fellAsleepAt: 0,
    wokeUpAt: 0,
    totalMinutesAsleep: 0,
  }),
  item('GLUCOSE_ANOMALY', 6.5),
  item('FOOD_WITH_MACROS', 9, { icon: 'local-cafe' }),
  item('FOOD', 11),
  item('EXERCISE', 13.5, { icon: 'directions-run' }),
  item('LIFESTYLE', 15.5),
  item('NOTE', 17.5),
  item('INSIGHT', 19.5),
  item('DAY_REVIEW', 21.5),
];
const ENTRIES = formatEntries(ITEMS, READINGS);
/**
 * Spans the spike and holds the meal at hour 11. The same helper builds that entry, so its id is
 * FOOD11, the one that DayChart marks as active.
 */
const ZONES: Pick<UiZone, 'id' | 'range' | 'entries'>[] = [
  {
    id: 'zone',
    range: [at(11), at(13.5)],
    entries: [
      {
        ...item('FOOD', 11),
        endTimestamp: null,
        state: 'active',
        isExcludedFromGlucoseStats: false,
        aiDetectionMealDescription: null,
      },
    ],
  },
];

/** Lays a chart out in the width that there is. */
function Measured({ children }: { children(width: number): ReactNode }) {
  // Stays 0 until onLayout reports, and until then the child is not called, so no scale is made
  // for a width of 0.
  const [width, setWidth] = useState(0);
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width);
  return <View onLayout={measure}>{width > 0 && children(width)}</View>;
}

interface DayChartProps {
  width: number;
  points?: ChartGlucosePoint[];
  /** Hours after the start. */
  selected?: number;
  addLog?: boolean;
  largerSize?: boolean;
  callout?: boolean;
}

function DayChart({ width, points = DAY, selected, addLog, largerSize, callout }: DayChartProps) {
  const { dark } = useTheme(); // the shade is made for dark grounds
  const { minYDataValue, maxYDataValue } = calculateDynamicYValues(points);
  // The time scale and the time axis below take the same inset, so labels stay under their data,
  // and the plot ends before the value labels at the right.
  const inset = Chart.GLUCOSE_Y_AXIS_WIDTH + Chart.Y_AXIS_RIGHT_PADDING;
  const x = Chart.useTimeScale({ min: START, max: END, contentWidth: width, contentInsetRight: inset });
  // The top inset follows the same `largerSize` flag as the tooltip, so the room above the data
  // grows with it. The height leaves out the time axis, as the Svg does.
  const y = Chart.useLinearScale({
    min: minYDataValue,
    max: maxYDataValue,
    contentHeight: CONTENT_HEIGHT,
    contentInsetBottom: 16,
    contentInsetTop:
      Chart.TopInset[largerSize ? 'TOOLTIP_METRIC_AND_TIME_LARGE' : 'TOOLTIP_METRIC_AND_TIME_NORMAL'],
  });
  // The inner useState keeps the first Date, so later renders pass on the same object instead of a
  // new one. Without `selected` the chart starts with no time chosen.
  const [time, setTime] = Chart.useSelectedTime(
    useState(selected === undefined ? null : new Date(at(selected)))[0],
  );
  const [point] = Chart.useSelectedDataPoint(time, points);
  const select = (touch: { x: number }) => setTime(x.invert(touch.x));
  return (
    <View style={{ height: HEIGHT }}>
      <View style={styles.yAxis}>
        <Chart.YAxis valuesToShow={Chart.GLUCOSE_AXIS_VALUES_TO_SHOW} y={y} />
      </View>
      <Chart.InteractionHandlers onLongPressOrLongPressDrag={select} onSingleTap={select}>
        {dark && <Chart.BackgroundGradient />}
        <Svg height={CONTENT_HEIGHT} width={width}>
          <Chart.Gridlines
            contentWidth={width}
            valuesToShow={Chart.GLUCOSE_GRIDLINE_VALUES_TO_SHOW}
            y={y}
            yAxisPosition="right"
          />
          {points.length > 0 && <Chart.Zones x={x} y={y} zones={ZONES} />}
          <GlucoseChartGradientDataLine data={points} showPending x={x} y={y} />
          <GlucoseChartSpikes data={points} spikes={SPIKES} x={x} y={y} />
          {points.length > 0 && (
            <Chart.Entries
              activeEntryId="FOOD11"
              entries={ENTRIES}
              largerSize={largerSize}
              selectedEntryId="NOTE17.5"
              x={x}
              y={y}
            />
          )}
          {callout && (
            <Chart.Callout
              calloutInfo={{ timestamp: at(17), message: 'Last meal before sleep' }}
              contentWidth={width}
              data={points}
              show
              x={x}
              y={y}
            />
          )}
          <Chart.SelectionTooltip
            addLogFromTooltip={addLog}
            calloutLineIsVisible
            displayValue={point && glucoseDisplayValue(point, 70, 250)}
            height={CONTENT_HEIGHT}
            largerSize={largerSize}
            time={time}
            timestamp={time?.getTime()}
            value={point?.value}
            width={width}
            x={x}
            y={y}
          />
        </Svg>
      </Chart.InteractionHandlers>
      <Chart.TimeAxis
        contentInsetLeft={0}
        contentInsetRight={inset}
        style={{ height: Chart.X_AXIS_HEIGHT }}
        timeScale={x}
      />
    </View>
  );
}

/**
 * Shows the kinds of axis over different ranges: one day, 31 days, plain numbers from 0 to 120,
 * and 2.5 hours counted from their start.
 */
function Axes({ width }: { width: number }) {
  const insets = { contentInsetLeft: 0, contentInsetRight: 0 };
  const day = Chart.useTimeScale({ min: START, max: END, contentWidth: width });
  const month = Chart.useTimeScale({ min: START - 30 * 24 * HOUR_MS, max: END, contentWidth: width });
  const zone = Chart.useTimeScale({
    min: at(0),
    max: at(2.5),
    contentWidth: width,
    contentInsetLeft: 16,
    contentInsetRight: 16,
  });
  const minutes = Chart.useValueScale({ min: 0, max: 120, contentWidth: width });
  const strip = { height: Chart.X_AXIS_HEIGHT };
  return (
    <>
      <Chart.TimeAxis {...insets} activeTime={at(0)} style={strip} timeScale={day} />
      <Chart.TimeAxis {...insets} formatType="no-time" hideHorizontalLine style={strip} timeScale={month} />
      <Chart.LinearAxis {...insets} linearScale={minutes} style={strip} />
      <View style={strip}>
        <Chart.RelativeTimeAxis timeScale={zone} />
      </View>
      <View style={strip}>
        <Chart.RelativeTimeAxis numberOfTicks={3} timeScale={zone} />
      </View>
      <Svg height={80} width={width}>
        <Chart.FixedIndicator containerWidth={width} height={80} time={new Date(NOW)} />
      </Svg>
    </>
  );
}

function Score() {
  const score = useSharedValue(0);
  // Derived from the same shared value as the digits, so both move in step: 0 gives scoreFill1,
  // 100 gives scoreFill10, and 72.5 a mix nearer to the latter.
  const color = useDerivedValue(() =>
    interpolateColor(score.get(), [0, 100], [scoreColors.scoreFill1, scoreColors.scoreFill10]),
  );
  useEffect(() => score.set(withTiming(72.5, { duration: 1500 })), [score]);
  return <ScoreIndicator animatedScore={score} colorForScore={color} />;
}

export const ChartsGallery = () => (
  <>
    <Sample name="A gap, an ignored stretch, a spike, what is still to come; every log, one active, one highlighted">
      <Measured>{(width) => <DayChart selected={9.9} width={width} />}</Measured>
    </Sample>
    <Sample name="Without readings">
      <Measured>{(width) => <DayChart points={NO_POINTS} width={width} />}</Measured>
    </Sample>
    <Sample name="The tooltip at the left edge, with a callout; at the right edge, larger and with its button">
      <Measured>{(width) => <DayChart callout selected={0.2} width={width} />}</Measured>
      <Measured>{(width) => <DayChart addLog largerSize selected={21.9} width={width} />}</Measured>
    </Sample>
    <Sample name="Axes: a selected time, days without a line, values, time since the start; the fixed indicator">
      <Measured>{(width) => <Axes width={width} />}</Measured>
    </Sample>
    <Sample name="ScoreIndicator">
      <Score />
    </Sample>
  </>
);

/**
 * One array for all renders, so `points` keeps its identity. It can stand below ChartsGallery
 * because it is read when that renders, after the module has loaded.
 */
const NO_POINTS: ChartGlucosePoint[] = [];

const styles = StyleSheet.create({
  yAxis: {
    bottom: Chart.X_AXIS_HEIGHT,
    position: 'absolute',
    right: Chart.Y_AXIS_RIGHT_PADDING,
    top: 0,
    width: Chart.GLUCOSE_Y_AXIS_WIDTH,
  },
});
