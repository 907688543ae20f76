/*
 * Works out the time span of the energy chart from the sleep times or a default day, then widens
 * it to hold the ratings.
 */
import { set } from 'date-fns/set';

import { parseDate } from '@/lib/dateHelper/formatDate';

import type { EnergySleepWindow } from './findSleepWindow';

const START_OF_DAY = { hours: 6, minutes: 0 };
const END_OF_DAY = { hours: 22, minutes: 0 };

/** From waking to bedtime, and as far beyond as the member rated her energy. */
export function getChartWindow(
  date: string,
  ratedAt: readonly number[],
  sleep: EnergySleepWindow | null,
): [start: number, end: number] {
  const { bedTime, wakeTime } = sleep ?? {};
  const day = parseDate(date);
  // Both times are needed; one alone is ignored, so that a measured end is not mixed with a
  // default one.
  const isKnown = !!wakeTime && !!bedTime;
  const wake = isKnown ? wakeTime : set(day, START_OF_DAY).getTime();
  const bed = isKnown ? bedTime : set(day, END_OF_DAY).getTime();
  return [Math.min(wake, ...ratedAt), Math.max(bed, ...ratedAt)];
}
