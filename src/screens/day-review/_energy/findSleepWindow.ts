import { endOfDay } from 'date-fns/endOfDay';
import { getHours } from 'date-fns/getHours';

import type { UiEntry } from '@/data/entries/UiEntry';
import { HOUR_MS } from '@/lib/dateHelper/units';

/** When the member got up on a day and went to bed on it. */
export interface EnergySleepWindow {
  wakeTime: number | null;
  bedTime: number | null;
  /** Of the night before the day, where it is known. */
  night: UiEntry | null;
}

const SHORTEST_MS = 3 * HOUR_MS;

/** A night, and no nap. */
function isMainSleep({ timestamp, endTimestamp }: UiEntry): boolean {
  if (!endTimestamp || endTimestamp - timestamp < SHORTEST_MS) return false;
  const [start, end] = [getHours(timestamp), getHours(endTimestamp)];
  return start >= 20 || start <= 2 || (end >= 4 && end <= 11);
}

/** The sleep comes latest first; the bounds are those of the day. */
export function findSleepWindow(
  sleep: readonly UiEntry[],
  dayStart: number,
  dayEnd: number,
): EnergySleepWindow {
  const nights = sleep.filter(isMainSleep);
  const isOfDay = (time: number | null) => time !== null && dayStart <= time && time <= dayEnd;
  const night = nights.find(({ endTimestamp }) => isOfDay(endTimestamp)) ?? null;
  const evening = nights.find(({ timestamp }) => isOfDay(timestamp));
  const fellAsleepAt = evening && (evening.payload?.sleepMetadata?.fellAsleepAt ?? evening.timestamp);
  return {
    wakeTime: night && (night.payload?.sleepMetadata?.wokeUpAt ?? night.endTimestamp),
    bedTime: fellAsleepAt ? Math.min(fellAsleepAt, endOfDay(dayStart).getTime()) : null,
    night,
  };
}
