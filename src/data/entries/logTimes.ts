import { addDays } from 'date-fns/addDays';
import { isSameDay } from 'date-fns/isSameDay';

import { MINUTE_MS } from '@/lib/dateHelper/units';

/** When a log was, in epoch milliseconds. */
export interface LogTimes {
  timestamp: number;
  endTimestamp?: number | null;
}

/** Between the start and the end that a member sets. */
export const SHORTEST_LOG = 5 * MINUTE_MS;

export const getEndLimits = (start: number) => ({
  minimumDate: new Date(start + SHORTEST_LOG),
  maximumDate: addDays(start, 1),
});

/** Another start leaves the end, unless it would be out of its limits: then it goes along, and the length stays. */
export function moveStart({ endTimestamp, timestamp }: LogTimes, start: number): LogTimes {
  if (!endTimestamp) return { timestamp: start, endTimestamp };
  const { maximumDate, minimumDate } = getEndLimits(start);
  const canStay = endTimestamp >= minimumDate.getTime() && endTimestamp <= maximumDate.getTime();
  return { timestamp: start, endTimestamp: canStay ? endTimestamp : start + endTimestamp - timestamp };
}

/** What is moved to another day lasts as long there. Only a night, which can begin on either side of midnight, keeps its end. */
export function moveStartOfLog(type: string, times: LogTimes, start: number): LogTimes {
  const { endTimestamp, timestamp } = times;
  if (!endTimestamp || type === 'SLEEP' || isSameDay(start, timestamp) || isSameDay(start, endTimestamp))
    return moveStart(times, start);
  return { timestamp: start, endTimestamp: start + endTimestamp - timestamp };
}

/** Another end of a night leaves its start, unless that would be more than a day ago. */
export function moveEnd({ endTimestamp, timestamp }: LogTimes, end: number): LogTimes {
  const canStay = !endTimestamp || end <= getEndLimits(timestamp).maximumDate.getTime();
  return { timestamp: canStay ? timestamp : end + timestamp - endTimestamp, endTimestamp: end };
}
