import { set } from 'date-fns/set';

import { getTodaysDateFormatted, parseDate } from '@/lib/dateHelper/formatDate';

/**
 * What is missing on a "yyyy-MM-dd" day that is over is logged for its noon, until the member says when it was. What is
 * missing today is logged for now.
 */
export const getMissingLogTime = (date: string): number | undefined =>
  date === getTodaysDateFormatted() ? undefined : set(parseDate(date), { hours: 12 }).getTime();
