import { endOfDay } from 'date-fns/endOfDay';
import { startOfMinute } from 'date-fns/startOfMinute';

import { parseDate } from './formatDate';

/**
 * When a log is, that is begun on the page of a "yyyy-MM-dd" day: now, or in the last minute of a day that is over. Logs
 * of one minute are told apart by milliseconds, so it must not be the last of them.
 */
export const getTimeOnDay = (day: string): number =>
  Math.min(Date.now(), startOfMinute(endOfDay(parseDate(day))).getTime());
