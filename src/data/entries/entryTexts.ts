import { formattedDurationForMinutes } from '@/lib/dateHelper/durations';
import { DEVICE_TIME_FORMAT, formatDate } from '@/lib/dateHelper/formatDate';
import { SECOND_MS } from '@/lib/dateHelper/units';

import type { UiEntry } from './UiEntry';

type Instant = Date | number | null | undefined;

const timeText = (time: Instant) => (time ? formatDate(time, DEVICE_TIME_FORMAT) : null);

export const getFormattedTimeIntervalParts = (start: Instant, end: Instant) =>
  start ? { start: timeText(start), end: timeText(end) } : { start: null, end: null };

/** "7:05 AM - 8:10 AM", or the start alone. */
export function timeInterval(start: Instant, end?: Instant): string {
  const parts = getFormattedTimeIntervalParts(start, end);
  return [parts.start, parts.end].filter(Boolean).join(' - ');
}

/** "1 hr 5 min"; no time at all is an empty text. */
export const formatEntryDuration = (minutes: number): string => formattedDurationForMinutes(minutes);

/** The whole minutes that a log lasted, but for some milliseconds; 0 for one without an end. */
export const getEntryMinutes = ({ endTimestamp, timestamp }: Pick<UiEntry, 'endTimestamp' | 'timestamp'>) =>
  Math.trunc(Math.round(((endTimestamp || timestamp) - timestamp) / SECOND_MS) / 60);

/** "Running – 1 hr 5 min" */
export const getEntryTitleLine = (
  entry: Pick<UiEntry, 'endTimestamp' | 'note' | 'timestamp' | 'title'>,
): string =>
  [entry.title || entry.note, formatEntryDuration(getEntryMinutes(entry))].filter(Boolean).join(' – ');

export function formattedHeartRateForEntry(value: number | null | undefined, withUnit = false): string {
  if (value === null || value === undefined) return withUnit ? '-- bpm' : '--';
  return `${Math.round(value)} bpm`;
}
