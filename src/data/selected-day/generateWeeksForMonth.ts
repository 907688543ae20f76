import { addDays } from 'date-fns/addDays';
import { getDaysInMonth } from 'date-fns/getDaysInMonth';

import { getDayScoreStreaks } from '@/data/dayStats/dayScoreStreaks';
import type { UiDayStat } from '@/data/dayStats/UiDayStat';
import { formatDate } from '@/lib/dateHelper/formatDate';

import { type SliderDay, toSliderDay } from './SliderDay';

const DAYS_IN_WEEK = 7;

export interface CalendarWeek {
  /** The first day of the month that is in it. */
  startDate: string;
  /** From Sunday to Saturday; null where the day belongs to another month. */
  days: (SliderDay | null)[];
}

/** The rows of a month, with the streaks as far as they lie in it. */
export function generateWeeksForMonth(firstDay: Date, dayStats: readonly UiDayStat[]): CalendarWeek[] {
  const stats = new Map(dayStats.map((dayStat) => [dayStat.clientDateStr, dayStat]));
  const streaks = getDayScoreStreaks([...stats.values()]);
  const blanks = firstDay.getDay();
  const numberOfDays = getDaysInMonth(firstDay);
  const slotAt = (slot: number) => {
    const dayOfMonth = slot - blanks;
    if (dayOfMonth < 0 || dayOfMonth >= numberOfDays) return null;
    const day = formatDate(addDays(firstDay, dayOfMonth));
    return toSliderDay(day, stats.get(day) ?? null, streaks);
  };
  return Array.from({ length: Math.ceil((blanks + numberOfDays) / DAYS_IN_WEEK) }, (_, week) => {
    const days = Array.from({ length: DAYS_IN_WEEK }, (_day, index) => slotAt(week * DAYS_IN_WEEK + index));
    return { startDate: days[0]?.day ?? formatDate(firstDay), days };
  });
}
