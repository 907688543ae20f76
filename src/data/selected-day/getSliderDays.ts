import { getDayScoreStreaks, type ScoredDay } from '@/data/dayStats/dayScoreStreaks';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';

import { type SliderDay, toSliderDay } from './SliderDay';

export type DayStatsMap = ReadonlyMap<string, ScoredDay>;

/** Today and that many days before it, newest first. The statistics stand in ascending order. */
export function getSliderDays(
  dayStatsMap: DayStatsMap,
  todaysDate: string,
  numberOfDays: number,
): SliderDay[] {
  const streaks = getDayScoreStreaks([...dayStatsMap.values()]);
  return Array.from({ length: numberOfDays + 1 }, (_, daysAgo) => {
    const day = shiftClientDate(todaysDate, -daysAgo);
    const dayStat = dayStatsMap.get(day) ?? null;
    return toSliderDay(day, dayStat, dayStat ? streaks : []);
  });
}
