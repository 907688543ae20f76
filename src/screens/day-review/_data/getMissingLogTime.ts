import { set } from 'date-fns/set';

import { parseDate } from '@/lib/dateHelper/formatDate';

/** What is missing on a "yyyy-MM-dd" day is logged for its noon, until the member says when it was. */
export const getMissingLogTime = (date: string): number => set(parseDate(date), { hours: 12 }).getTime();
