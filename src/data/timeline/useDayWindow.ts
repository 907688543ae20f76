import { useMemo } from 'react';

import { useUpdatedNow } from '@/data/selected-day/useUpdatedNow';
import { HOUR_MS } from '@/lib/dateHelper/units';
import { useTimeRangeForDay } from '@/lib/hooks/useTimeRangeForDay';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';

/** What the glucose chart and the cards below it show, in milliseconds. */
export type DayWindow = readonly [start: number, end: number];

/** Today is the last 24 hours and the two to come. */
export const getTodaysWindow = (now: number): DayWindow => [now - 24 * HOUR_MS, now + 2 * HOUR_MS];

/** Any other "yyyy-MM-dd" day is that day, whole. */
export function useDayWindow(date: string): DayWindow {
  const { now } = useUpdatedNow();
  const isToday = date === useTodaysDateStr();
  const day = useTimeRangeForDay(date);
  return useMemo(() => (isToday ? getTodaysWindow(now) : day), [day, isToday, now]);
}
