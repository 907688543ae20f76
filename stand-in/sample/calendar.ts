export const MINUTE_MS = 60_000;
export const HOUR_MS = 60 * MINUTE_MS;
export const DAY_MS = 24 * HOUR_MS;

const clocks = new Map<string, Intl.DateTimeFormat>();

/** What a clock on the wall shows in the zone, written as if it were UTC. */
export function wallClock(instant: number, zone: string): number {
  const clock =
    clocks.get(zone) ??
    new Intl.DateTimeFormat('sv-SE', { timeZone: zone, dateStyle: 'short', timeStyle: 'medium' });
  clocks.set(zone, clock);
  return Date.parse(`${clock.format(instant).replace(' ', 'T')}Z`);
}

/** The calendar day, yyyy-MM-dd, to which the instant belongs in the zone. */
export const dayOf = (instant: number, zone: string) =>
  new Date(wallClock(instant, zone)).toISOString().slice(0, 10);

/** "2:30 AM" */
export const clockIn = (instant: number, zone: string) =>
  new Date(instant).toLocaleTimeString('en-US', { timeZone: zone, hour: 'numeric', minute: '2-digit' });

const midnights = new Map<string, number>();

/** Midnight in the zone. A day lasts until the next midnight: 23 or 25 hours when the clock changes. */
export function startOfDay(date: string, zone: string): number {
  const key = `${date} ${zone}`;
  const known = midnights.get(key);
  if (known !== undefined) return known;
  const midnight = Date.parse(date);
  const guess = 2 * midnight - wallClock(midnight, zone);
  // The guess used the clock as it was some hours away from midnight, perhaps before a change.
  const start = guess + midnight - wallClock(guess, zone);
  midnights.set(key, start);
  return start;
}

export const addDays = (date: string, days: number) =>
  new Date(Date.parse(date) + days * DAY_MS).toISOString().slice(0, 10);

/** Both ends belong to it. */
export function daysBetween(from: string, to: string): string[] {
  const count = (Date.parse(to) - Date.parse(from)) / DAY_MS + 1;
  return Array.from({ length: Math.max(0, count) }, (_, index) => addDays(from, index));
}
