import { endOfDay } from 'date-fns/endOfDay';
import { useMemo } from 'react';

import { parseDate } from '@/lib/dateHelper/formatDate';

import { useTimeZone } from './useTimeZone';

/** The first and the last millisecond of a day on this phone. After a flight the same day has others. */
export function useTimeRangeForDay(clientDate: string): readonly [start: number, end: number] {
  useTimeZone();
  const day = parseDate(clientDate);
  const [start, end] = [day.getTime(), endOfDay(day).getTime()];
  return useMemo(() => [start, end], [start, end]);
}
