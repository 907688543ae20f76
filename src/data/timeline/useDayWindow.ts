import { endOfDay } from 'date-fns/endOfDay';
import { useMemo } from 'react';

import { useUpdatedNow } from '@/data/selected-day/useUpdatedNow';
import { parseDate } from '@/lib/dateHelper/formatDate';
import { HOUR_MS } from '@/lib/dateHelper/units';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';

/** What the glucose chart and the cards below it show, in milliseconds. */
export type DayWindow = readonly [start: number, end: number];

/** Today is the last 24 hours and the two to come. */
export const getTodaysWindow = (now: number): DayWindow => [now - 24 * HOUR_MS, now + 2 * HOUR_MS];

/** Any other "yyyy-MM-dd" day is that day, whole. */
export function useDayWindow(date: string): DayWindow {
  const { now } = useUpdatedNow();
  const isToday = date === useTodaysDateStr();
  return useMemo(() => {
    if (isToday) return getTodaysWindow(now);
    const day = parseDate(date);
    return [day.getTime(), endOfDay(day).getTime()];
  }, [date, isToday, now]);
}
