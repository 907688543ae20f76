import { endOfDay } from 'date-fns/endOfDay';
import { useMemo } from 'react';

import { parseDate } from '@/lib/dateHelper/formatDate';

/** The first and the last millisecond of a day on this phone. */
export const useTimeRangeForDay = (clientDate: string) =>
  useMemo((): [start: number, end: number] => {
    const start = parseDate(clientDate);
    return [start.getTime(), endOfDay(start).getTime()];
  }, [clientDate]);
