import { addDays } from 'date-fns/addDays';
import { addHours } from 'date-fns/addHours';
import { endOfDay } from 'date-fns/endOfDay';
import { startOfDay } from 'date-fns/startOfDay';
import { subDays } from 'date-fns/subDays';
import { subHours } from 'date-fns/subHours';

import { formatDate } from '@/lib/dateHelper/formatDate';

import { DEFAULT_DAYS_TO_QUERY } from './getHealthData';

export type DateRange = readonly [start: Date, end: Date];

/** Whole days to add up. That of the newest stored value is added up again, as it may have grown. */
export async function getAggregationRange(
  date: Date,
  skipMostRecentCheck: boolean,
  getMostRecent: () => Promise<{ clientTime: number } | null>,
  maxDays = DEFAULT_DAYS_TO_QUERY,
): Promise<DateRange> {
  const earliest = startOfDay(subDays(date, maxDays));
  const newest = skipMostRecentCheck ? null : await getMostRecent();
  const isLater = newest && newest.clientTime > earliest.getTime();
  return [isLater ? startOfDay(newest.clientTime) : earliest, endOfDay(date)];
}

/** The whole days of a range, and how the backend knows the first and the last. Only the query may reach further. */
export const getQueryDatesAndClientDates = (start: Date, end: Date, { bufferHours = 0 } = {}) => ({
  queryDates: [subHours(startOfDay(start), bufferHours), addHours(endOfDay(end), bufferHours)] as const,
  clientDates: { clientDateFrom: formatDate(start), clientDateTo: formatDate(end) },
});

/** The days from that of `start` to that of `end`, oldest first. */
export function splitDateRangeIntoDays(start: Date, end: Date): DateRange[] {
  const days: DateRange[] = [];
  for (let day = startOfDay(start); day < endOfDay(end); day = startOfDay(addDays(day, 1)))
    days.push([day, endOfDay(day)]);
  return days;
}
