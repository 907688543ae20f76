import { addDays } from 'date-fns/addDays';
import { differenceInDays } from 'date-fns/differenceInDays';
import { eachDayOfInterval } from 'date-fns/eachDayOfInterval';
import { endOfDay } from 'date-fns/endOfDay';
import { min } from 'date-fns/min';
import { startOfDay } from 'date-fns/startOfDay';

import { formatDate } from '@/lib/dateHelper/formatDate';

interface DayWindow {
  first: Date;
  last: Date;
  /** "yyyy-MM-dd", the oldest first. */
  days: string[];
}

const NEAR_DAYS = 14;

/** The days around a moment that its chart can be scrolled through; further back they are more. */
export function getDayWindow(time: Date): DayWindow {
  const isFar = Math.abs(differenceInDays(Date.now(), time)) > NEAR_DAYS;
  const first = startOfDay(addDays(time, isFar ? -2 * NEAR_DAYS : -NEAR_DAYS));
  const last = min([endOfDay(Date.now()), endOfDay(addDays(time, NEAR_DAYS))]);
  const days = first <= last ? eachDayOfInterval({ start: first, end: last }) : [];
  return { first, last, days: days.map((day) => formatDate(day)) };
}
