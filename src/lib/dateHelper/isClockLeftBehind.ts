import { getTimeZone } from '@/platform/locale';

const zoneAtStart = getTimeZone();

/** Whether the app still reckons with the time zone in which it was started. On a phone it does so as long as it runs. */
export function isClockLeftBehind(): boolean {
  const timeZone = getTimeZone();
  if (timeZone === zoneAtStart) return false;
  const now = new Date();
  const options = { hour: 'numeric', hourCycle: 'h23', minute: 'numeric', timeZone } as const;
  const [hours = 0, minutes] = new Intl.DateTimeFormat('en-US', options).format(now).split(':').map(Number);
  return hours % 24 !== now.getHours() || minutes !== now.getMinutes();
}
