/*
 * Turns a time in milliseconds into a short English age, and into a date from seven days on.
 */
import { HOUR_MS, MINUTE_MS } from '@/lib/dateHelper/units';

const DAY_MS = 24 * HOUR_MS;

/** How long ago something was written, in short. */
export function ageOf(time: number, now = Date.now()): string {
  // A time ahead of now gives a negative age, which passes the first test and reads "Just now".
  const age = now - time;
  if (age < MINUTE_MS) return 'Just now';
  if (age < HOUR_MS) return `${Math.floor(age / MINUTE_MS)}m ago`;
  if (age < DAY_MS) return `${Math.floor(age / HOUR_MS)}h ago`;
  if (age < 7 * DAY_MS) return `${Math.floor(age / DAY_MS)}d ago`;
  return new Date(time).toLocaleDateString('en-US', { month: 'short', day: 'numeric' });
}
