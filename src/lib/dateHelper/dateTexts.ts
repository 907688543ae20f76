/*
 * Words moments and days for reading, choosing the text by how far they lie from the present. Ages
 * in days go by local calendar days, so a day of 23 or 25 hours still counts as one. Nothing is
 * kept between calls: a text that stays on view grows old until it is made again.
 */
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { formatDistance } from 'date-fns/formatDistance';
import { isSameDay } from 'date-fns/isSameDay';
import { isSameMonth } from 'date-fns/isSameMonth';
import { isSameYear } from 'date-fns/isSameYear';

import {
  ABBREV_MONTH_DAY_YEAR_FORMAT,
  ABBREV_WEEKDAY_MONTH_DAY_OF_MONTH_FORMAT,
  ABBREV_WEEKDAY_MONTH_DAY_OF_MONTH_YEAR_FORMAT,
  DAY_OF_MONTH_ONLY_FORMAT,
  DEVICE_TIME_FORMAT,
  formatDate,
  MONTH_ABBREV_AND_DAY_OF_MONTH_FORMAT,
  NATURAL_MONTH_DAY_YEAR_FORMAT,
  parseDate,
} from './formatDate';

type Instant = Date | number;

const isThisYear = (date: Instant) => isSameYear(date, Date.now());
const daysAgo = (date: Instant) => differenceInCalendarDays(Date.now(), date);

export const displayableFullDate = (date: Instant): string =>
  formatDate(date, isThisYear(date) ? MONTH_ABBREV_AND_DAY_OF_MONTH_FORMAT : ABBREV_MONTH_DAY_YEAR_FORMAT);

export const getYearAwareWeekdayMonthDayFormat = (date: Instant): string =>
  isThisYear(date) ? ABBREV_WEEKDAY_MONTH_DAY_OF_MONTH_FORMAT : ABBREV_WEEKDAY_MONTH_DAY_OF_MONTH_YEAR_FORMAT;

export function displayableRelativeDate(date: Instant, pattern = NATURAL_MONTH_DAY_YEAR_FORMAT): string {
  // A day in the future gives a negative number and so falls through to the written date.
  const days = daysAgo(date);
  if (days === 0) return 'Today';
  return days === 1 ? 'Yesterday' : formatDate(date, pattern);
}

export const displayableRelativeDateTimeOrNull = (date?: Instant | null): string | null =>
  date === null || date === undefined ? null : displayableRelativeDateTime(date);

export function displayableRelativeDateTime(date?: Instant | null): string {
  if (date === null || date === undefined) return 'Never';
  const day = displayableRelativeDate(date, getYearAwareWeekdayMonthDayFormat(date));
  return `${day}, ${formatDate(date, DEVICE_TIME_FORMAT)}`;
}

/** As short as the two ends allow: "Mar 3–9", "Mar 28–Apr 2", "Dec 30, 2024–Jan 2, 2025". */
export function displayableFullDateRange(start: Instant, end: Instant): string {
  // Across two years both ends carry their year, even when one of them is the current year.
  if (!isSameYear(start, end))
    return `${formatDate(start, ABBREV_MONTH_DAY_YEAR_FORMAT)}–${formatDate(end, ABBREV_MONTH_DAY_YEAR_FORMAT)}`;
  const first = formatDate(start, MONTH_ABBREV_AND_DAY_OF_MONTH_FORMAT);
  // From here on both ends share one year, so it is written once, behind the end.
  const year = isThisYear(end) ? '' : formatDate(end, ', yyyy');
  if (isSameDay(start, end)) return first + year;
  const last = isSameMonth(start, end) ? DAY_OF_MONTH_ONLY_FORMAT : MONTH_ABBREV_AND_DAY_OF_MONTH_FORMAT;
  return `${first}–${formatDate(end, last)}${year}`;
}

/** The age of a "yyyy-MM-dd" day. */
export function formatDateAgo(dayKey: string): string {
  const days = daysAgo(parseDate(dayKey));
  if (days === 0) return 'Today';
  return days === 1 ? 'Yesterday' : `${days} days ago`;
}

export function formatNaturalTimeAgo(
  instant: Instant,
  { removeApproximations = false }: { removeApproximations?: boolean } = {},
): string {
  const now = Date.now();
  // Goes by the calendar, not by hours: at 00:30, a moment at 23:50 reads "40 minutes ago", while
  // one at 00:05 reads "Today".
  if (isSameDay(instant, now)) return 'Today';
  const text = formatDistance(instant, now, { addSuffix: true });
  // date-fns writes at most one of these words, so their order does not matter: "almost 2 years
  // ago" becomes "2 years ago".
  return removeApproximations ? text.replace('about ', '').replace('over ', '').replace('almost ', '') : text;
}

/** A short label: "now", "12 mins ago", "2 hours ago". */
export function getDistanceFormattedTime(instant: Instant, now: Instant = Date.now()): string {
  // "less than a minute" has to be replaced before "minute" is shortened, or it would no longer
  // match. The plural keeps its ending, as in "12 mins", and "over" and "almost" stay.
  const text = formatDistance(instant, now)
    .replace('about ', '')
    .replace('less than a minute', 'now')
    .replace('minute', 'min');
  return text === 'now' ? text : `${text} ago`;
}
