import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';

import { parseDate } from '@/lib/dateHelper/formatDate';

import type { UiDayStat } from './UiDayStat';

const LEAST_SCORE = 80;
const HOURS_TO_EXCEED = 12;

export type StreakType = 'start' | 'middle' | 'end' | 'none';
export type ScoredDay = Pick<UiDayStat, 'clientDateStr' | 'dayScore' | 'hoursOfData'>;
/** Its first and its last day. */
export type StreakRun = readonly [first: string, last: string];

const isStreakDay = ({ dayScore, hoursOfData }: ScoredDay) =>
  dayScore !== null && dayScore >= LEAST_SCORE && hoursOfData > HOURS_TO_EXCEED;

/** Runs of at least two good days, from days in ascending order. A day without a record does not end a run. */
export function getDayScoreStreaks(days: readonly ScoredDay[]): StreakRun[] {
  const runs: StreakRun[] = [];
  let first: string | undefined;
  let last: string | undefined;
  const close = () => {
    if (first && last) runs.push([first, last]);
    first = last = undefined;
  };
  for (const day of days) {
    if (!isStreakDay(day)) close();
    else if (first) last = day.clientDateStr;
    else first = day.clientDateStr;
  }
  close();
  return runs;
}

/** The day's place in its run, and how many days the run has. */
export function determineStreakTypeAndCountForDay(
  day: string,
  runs: readonly StreakRun[],
): { type: StreakType; count: number } {
  const run = runs.find(([first, last]) => first <= day && day <= last);
  if (!run) return { type: 'none', count: 0 };
  const [first, last] = run;
  const count = differenceInCalendarDays(parseDate(last), parseDate(first)) + 1;
  return { type: day === first ? 'start' : day === last ? 'end' : 'middle', count };
}
