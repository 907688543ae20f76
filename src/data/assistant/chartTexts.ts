/*
 * Writes the texts of an assistant chart: its values in the format the metadata names, and a
 * subtitle that tells the stretch of time it covers. The subtitle reads only the first and the
 * last point, so the data must come in order of time.
 */
import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';

import { formatNumber } from '@/lib/formatNumber';
import { isRecord } from '@/lib/isRecord';

import type { ChartFormatParams, ChartMetadata } from './chartMetadata';

/** Writes the values of a chart as the service asks for it. */
export function formatChartValue(value: number, { type, decimals, divisor, suffix = '' }: ChartFormatParams) {
  // NaN and the infinities give an empty text, without the suffix.
  if (!Number.isFinite(value)) return '';
  const whole = Math.round(value);
  const written = {
    // The value must already be in percent, as it is only rounded: 45.6 becomes "46%".
    percentage: () => `${whole}%`,
    // A missing number of decimals and 0 both mean one decimal here.
    decimal: () => formatNumber(value, decimals || 1, decimals || 1),
    // 90 with a divisor of 60 is written as 1.5. A missing or zero divisor counts as 1, so nothing
    // is divided by zero.
    hours: () => formatNumber(value / (divisor || 1), decimals || 1, decimals || 1),
    localeString: () => formatNumber(whole),
    round: () => String(whole),
  }[type];
  return written() + suffix;
}

export const getTextOfPoint = (point: unknown, field: string): string => {
  const value = isRecord(point) ? point[field] : '';
  return typeof value === 'string' ? value : '';
};

/** The time as it is written, wherever the phone is now: "T13:30:00" is 1:30 PM. */
function readClock(text: string): string | undefined {
  // Without a match, such as a time that lacks its seconds, the empty list leaves hours undefined.
  const [, hours, minutes] = /T(\d\d):(\d\d):\d\d/.exec(text) ?? [];
  if (!hours) return undefined;
  const hour = Number(hours);
  // The remainder is 0 at midnight and noon, and || 12 mends that: 00:05 becomes 12:05 AM and
  // 12:05 becomes 12:05 PM.
  return `${hour % 12 || 12}:${minutes} ${hour < 12 ? 'AM' : 'PM'}`;
}

function readDay(text: string): string | undefined {
  if (!text) return undefined;
  const date = parseISO(text);
  // A text that is no ISO date is shown as it came.
  return isValid(date) ? format(date, 'MMM d') : text;
}

/** Names a chart and what it covers: "Glucose from 8:05 AM to 11:30 AM". */
export function timeseriesChartSubtitle(title: string, data: unknown[], metadata?: ChartMetadata): string {
  if (!data.length) return title || 'Health Data';
  // Such a title is taken to name its range already, and a second one would be added otherwise.
  if ([' from ', ' - ', ' to '].some((word) => title.includes(word))) return title;
  const name = metadata?.displayName ?? 'Health Data';
  const ofDay = metadata?.chartType === 'granular';
  const [start, end] = [data[0], data.at(-1)].map((point) =>
    ofDay ? readClock(getTextOfPoint(point, 'time')) : readDay(getTextOfPoint(point, 'date')),
  );
  // One end alone makes no range, so the name stands by itself.
  if (!start || !end) return name;
  return start === end ? `${name} at ${start}` : `${name} from ${start} to ${end}`;
}
