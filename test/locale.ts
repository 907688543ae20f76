/**
 * Fixes the 12-hour clock; the zone is read from TZ at each call, with UTC when unset.
 */
export const uses24HourClock = () => false;
export const getTimeZone = () => process.env.TZ ?? 'UTC';
