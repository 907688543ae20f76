import type { UiEntry } from '@/data/entries/UiEntry';
import { formatDate, SHORT_TIME_FORMAT } from '@/lib/dateHelper/formatDate';

import type { UiGlucose } from './UiGlucose';

/** What can stand on a glucose chart: a log, an anomaly, an insight or the review of a day. */
export type ChartItem = Pick<
  UiEntry,
  | 'id'
  | 'type'
  | 'timestamp'
  | 'title'
  | 'note'
  | 'imageKey'
  | 'isExcludedFromZone'
  | 'machineState'
  | 'payload'
>;

/** An item with its place on the chart. */
export interface ChartEntry extends ChartItem {
  x: number;
  /** The level of glucose, in mg/dL, at which the icon sits. */
  y: number;
  marker: string;
  /** The time of day. */
  time: string;
}

const AT_THE_BOTTOM = new Set(['DAY_REVIEW', 'INSIGHT']);
const LEVEL_AT_LAST_READING = 85;

function levelOf({ timestamp, type }: ChartItem, readings: readonly UiGlucose[]): number {
  const last = readings.at(-1);
  if (!last || AT_THE_BOTTOM.has(type)) return 0;
  if (timestamp > last.time) return last.value;
  const next = readings.findIndex(({ time }) => time > timestamp);
  const after = readings[next];
  if (!after) return LEVEL_AT_LAST_READING;
  const before = readings[next - 1] ?? after;
  return (before.value + after.value) / 2;
}

/** Places items on the line of the readings, which come oldest first, and sorts them by time. */
export const formatEntries = (items: readonly ChartItem[], readings: readonly UiGlucose[]): ChartEntry[] =>
  items
    .map((item) => {
      const time = formatDate(item.timestamp, SHORT_TIME_FORMAT);
      const marker = `${item.note ?? ''} mg/dL\n ${time}`;
      return { ...item, x: item.timestamp, y: levelOf(item, readings), marker, time };
    })
    .sort((one, other) => one.x - other.x);
