/*
 * Shows the whole glucose chart in several settings: today, one event, a night, and without data.
 * Readings and logs are made once at load; dataOf cuts the readings to a range, and a display
 * object says how that range is drawn. Data and display of a sample have to use the same range.
 * The event chart alone keeps state, as its active time is passed in from outside.
 */
import { useState } from 'react';

import { Layout } from '@/constants/Layout';
import { formatEntries } from '@/data/glucose/ChartEntry';
import { getChartMetrics } from '@/data/glucose/getChartMetrics';
import type { GlucoseChartData } from '@/data/glucose/GlucoseChartData';
import type { UiZone } from '@/data/zones/UiZone';
import { Sample } from '@/design-system/gallery/Sample';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { HOUR_MS } from '@/lib/dateHelper/units';

import { GlucoseChartComponent } from './GlucoseChartComponent';
import type { GlucoseChartDisplay } from './GlucoseChartDisplay';

const END = Math.floor(Date.now() / HOUR_MS) * HOUR_MS;
/**
 * 26 hours long: a full day of readings and two hours still to come.
 */
const DAY = [END - 24 * HOUR_MS, END + 2 * HOUR_MS] as const;
/**
 * Hours 12 to 15 of the day, so the bump that READINGS has at hour 13.5 lies in the middle.
 */
const ZONE = [END - 12 * HOUR_MS, END - 9 * HOUR_MS] as const;

/**
 * A reading every 5 minutes up to END, 289 in all. The bump adds 70 to a wave around 95, so its
 * top is near 170.
 */
const READINGS = Array.from({ length: 24 * 12 + 1 }, (_, index) => {
  const hour = index / 12;
  const value = 95 + 10 * Math.sin(hour / 2) + 70 * Math.exp(-((hour - 13.5) ** 2) / 0.6);
  return { time: DAY[0] + hour * HOUR_MS, value: Math.round(value), kind: 'timeseries' };
});

/**
 * The type serves as id, so a list can hold one log of each type. With `hours` left at 0 the log
 * is a moment without an end.
 */
const log = (type: string, time: number, hours = 0): UiZone['entries'][number] => ({
  id: type,
  state: 'active',
  machineState: 'COMPLETE',
  type,
  timestamp: time,
  endTimestamp: hours ? time + hours * HOUR_MS : null,
  imageKey: null,
  isExcludedFromZone: false,
  isExcludedFromGlucoseStats: false,
  aiDetectionMealDescription: null,
});
const LOGS = [log('FOOD', ZONE[0] + HOUR_MS / 2), log('EXERCISE', ZONE[0] + 2 * HOUR_MS, 0.75)];
const zones: UiZone[] = [{ id: 'zone', userId: null, range: [...ZONE], stats: {}, entries: LOGS }];

/**
 * Both ends of the range count, so the three hours of ZONE hold 37 readings. The entries are
 * formatted with all readings, whatever the range.
 */
const dataOf = (range: readonly [number, number]): GlucoseChartData => ({
  metrics: getChartMetrics(
    range,
    READINGS.filter(({ time }) => range[0] <= time && time <= range[1]),
    [],
    [],
  ),
  entries: formatEntries(LOGS, READINGS),
  zones,
});
const DAY_DATA = dataOf(DAY);
const ZONE_DATA = dataOf(ZONE);
const NOTHING: GlucoseChartData = { metrics: [], entries: [] };

/** Within the margins of the gallery. */
const chartWidth = Layout.screen.width - 32;
const bounds = { chartWidth, hardBoundaries: { lowerBound: 70, upperBound: 250 } };
const TODAY: GlucoseChartDisplay = {
  ...bounds,
  activeTime: END,
  addLogFromTooltip: true,
  displayTimeRange: DAY,
  isToday: true,
  showDexcomAttribution: true,
  showSteloAttribution: true,
  zoomEnabled: true,
};
const LARGER: GlucoseChartDisplay = {
  ...TODAY,
  addLogFromTooltip: false,
  chartHeight: 325,
  largerElements: true,
};
const EVENT: GlucoseChartDisplay = {
  ...bounds,
  displayTimeRange: ZONE,
  highlightExerciseSegments: true,
  showActiveTimeInAxis: true,
};
const NIGHT: GlucoseChartDisplay = {
  ...bounds,
  calloutInfo: { timestamp: ZONE[0] + HOUR_MS, message: 'Last meal before sleep' },
  displayTimeRange: ZONE,
};
const NO_NIGHT: GlucoseChartDisplay = {
  chartHeight: 100,
  chartWidth,
  displayTimeRange: ZONE,
  hideGridlines: true,
  yAxisValuesToShow: [],
};

/**
 * Feeds the selected time back in as activeTime, so a touch moves the selection. It starts one
 * hour into the zone, half an hour after the meal.
 */
function EventChart() {
  const [activeTime, setActiveTime] = useState<number | null>(ZONE[0] + HOUR_MS);
  return (
    <GlucoseChartComponent
      data={ZONE_DATA}
      display={{ ...EVENT, activeTime, onTimeSelected: (time) => setActiveTime(time.getTime()) }}
      isEventGlucoseChart
    />
  );
}

export const GlucoseChartGallery = () => (
  <>
    <Sample name="Today, to be moved and pinched; with larger elements">
      <GlucoseChartComponent data={DAY_DATA} display={TODAY} />
      <GlucoseChartComponent data={DAY_DATA} display={LARGER} />
    </Sample>
    <Sample name="One event: the time in the axis, the line of an exercise">
      <EventChart />
    </Sample>
    <Sample name="A night with a callout; one without glucose">
      <GlucoseChartComponent data={ZONE_DATA} display={NIGHT} />
      <GlucoseChartComponent data={NOTHING} display={NO_NIGHT} />
    </Sample>
    <Sample name="Today without glucose; loading">
      <GlucoseChartComponent data={NOTHING} display={TODAY} />
      <LoadingIndicator />
    </Sample>
  </>
);
