import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';

import { uses24HourClock } from '@/platform/locale';

/** The key of a calendar day everywhere in the app. */
export const CLIENT_DATE_FORMAT = 'yyyy-MM-dd';
export const ABBREV_MONTH_DAY_YEAR_FORMAT = 'MMM d, yyyy';
export const NATURAL_MONTH_DAY_YEAR_FORMAT = 'MMMM d, yyyy';
export const NATURAL_MONTH_DAY_FORMAT = 'MMMM d';
export const DAY_OF_MONTH_ONLY_FORMAT = 'd';
export const MONTH_ABBREV_AND_DAY_OF_MONTH_FORMAT = 'MMM d';
export const ABBREV_WEEKDAY_MONTH_DAY_OF_MONTH_FORMAT = 'EEE, MMM d';
export const ABBREV_WEEKDAY_MONTH_DAY_OF_MONTH_YEAR_FORMAT = 'EEE, MMM d, yyyy';
export const WEEKDAY_ABBREVIATED_FORMAT = 'EEEEE';
export const MONTH_ABBREVIATED_YEAR_FORMAT = 'MMM yyyy';
/** As in "3:05 PM", whatever the phone's clock. */
export const SHORT_TIME_FORMAT = 'h:mm a';
export const DEVICE_TIME_FORMAT = uses24HourClock() ? 'H:mm' : 'h:mm a';

export const formatDate = (date: Date | number, pattern = CLIENT_DATE_FORMAT): string =>
  format(date, pattern);

/** The key of the day that holds the moment. */
export const getClientDate = (date: Date | number): string => formatDate(date);

export const getTodaysDateFormatted = (): string => formatDate(Date.now());

/** A bare day is its midnight on this phone; no text is the present moment. */
export const parseDate = (text?: string | null): Date => (text ? parseISO(text) : new Date());
