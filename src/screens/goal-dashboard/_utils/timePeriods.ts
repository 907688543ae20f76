/*
 * Defines the time periods to choose from and reckons the moment at which each began, counted back
 * from now.
 */
import { subDays } from 'date-fns/subDays';
import { subMonths } from 'date-fns/subMonths';
import { subYears } from 'date-fns/subYears';

const STARTS = {
  '1w': (now: number) => subDays(now, 7),
  '1m': (now: number) => subMonths(now, 1),
  '3m': (now: number) => subMonths(now, 3),
  '6m': (now: number) => subMonths(now, 6),
  '1y': (now: number) => subYears(now, 1),
};

export type TimePeriod = keyof typeof STARTS;

export const DEFAULT_TIME_PERIODS: readonly { id: TimePeriod; label: string }[] = [
  { id: '1w', label: '1 W' },
  { id: '1m', label: '1 M' },
  { id: '3m', label: '3 M' },
  { id: '6m', label: '6 M' },
  { id: '1y', label: '1 Y' },
];

/**
 * Months are calendar months: one month before 31 March is the last day of February.
 */
export const getTimePeriodStart = (id: TimePeriod, now = Date.now()): number => STARTS[id](now).getTime();
