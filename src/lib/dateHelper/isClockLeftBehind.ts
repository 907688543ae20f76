import { getTimeZone } from '@/platform/locale';

const zoneAtStart = getTimeZone();

const clockIn = (timeZone: string, now: Date) =>
  new Intl.DateTimeFormat('en-US', { hour: 'numeric', minute: 'numeric', timeZone }).format(now);

/**
 * Whether clocks here show another time than where the app was started. On a phone the app reckons with that zone as long
 * as it runs, and in a browser what is on view keeps the times that were written there.
 */
export function isClockLeftBehind(): boolean {
  const timeZone = getTimeZone();
  const now = new Date();
  return timeZone !== zoneAtStart && clockIn(timeZone, now) !== clockIn(zoneAtStart, now);
}
