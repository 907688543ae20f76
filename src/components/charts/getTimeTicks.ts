import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { startOfDay } from 'date-fns/startOfDay';
import { subDays } from 'date-fns/subDays';

import type { ChartTimeScale } from './chartScales';

/**
 * About so many round moments. Every other day is counted back from the last one: by the calendar the 31st would stand
 * beside the 1st, and today would often be left out.
 */
export function getTimeTicks(scale: ChartTimeScale, count: number): Date[] {
  const ticks = scale.ticks(count);
  const isEveryOtherDay = ticks.some(
    (tick, index) => differenceInCalendarDays(tick, ticks[index - 1] ?? tick) === 2,
  );
  if (!isEveryOtherDay) return ticks;
  const [start = 0, end = 0] = scale.domain();
  const last = startOfDay(end);
  const days = Math.floor(differenceInCalendarDays(last, start) / 2) + 1;
  return Array.from({ length: days }, (_, index) => subDays(last, 2 * index))
    .filter((day) => day >= start)
    .toReversed();
}
