import { addDays } from 'date-fns/addDays';

import { formatDate, parseDate } from './formatDate';

/** The day that many calendar days later, or earlier when negative, also where the clock changes between them. */
export const shiftClientDate = (day: string, days: number): string =>
  formatDate(addDays(parseDate(day), days));
