import { getHours } from 'date-fns/getHours';

import type { UiEntry } from '@/data/entries/UiEntry';
import { HOUR_MS } from '@/lib/dateHelper/units';

/** When the member got up on a day, and when she went to bed at its end, which can be after midnight. */
export interface EnergySleepWindow {
  wakeTime: number | null;
  bedTime: number | null;
  /** Of the night before the day, where it is known. */
  night: UiEntry | null;
}

const SHORTEST_MS = 3 * HOUR_MS;
/** Later, a new day has begun without a night before it. */
const LATEST_BEDTIME_MS = 3 * HOUR_MS;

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
  const night =
    nights.find(({ endTimestamp }) => endTimestamp && dayStart <= endTimestamp && endTimestamp <= dayEnd) ??
    null;
  const wakeTime = night && (night.payload?.sleepMetadata?.wokeUpAt ?? night.endTimestamp);
  const [earliest, latest] = wakeTime ? [wakeTime, dayEnd + LATEST_BEDTIME_MS] : [dayStart, dayEnd];
  const nextNight = nights.findLast(({ timestamp }) => earliest <= timestamp && timestamp <= latest);
  return {
    wakeTime,
    bedTime: nextNight ? (nextNight.payload?.sleepMetadata?.fellAsleepAt ?? nextNight.timestamp) : null,
    night,
  };
}
