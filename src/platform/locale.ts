import { getCalendars } from 'expo-localization';

export const uses24HourClock = (): boolean => getCalendars()[0]?.uses24hourClock ?? false;

/** The phone's time zone, as in "America/New_York". */
export const getTimeZone = (): string =>
  getCalendars()[0]?.timeZone ?? Intl.DateTimeFormat().resolvedOptions().timeZone;
