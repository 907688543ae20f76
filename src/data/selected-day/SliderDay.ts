import {
  determineStreakTypeAndCountForDay,
  type StreakRun,
  type StreakType,
} from '@/data/dayStats/dayScoreStreaks';
import type { UiDayStat } from '@/data/dayStats/UiDayStat';

/** A day as the strip and the month show it. */
export interface SliderDay {
  day: string;
  dayStat: UiDayStat | null;
  streakType: StreakType;
  /** How many days the day's streak has; 0 outside one. */
  streakCount: number;
}

export function toSliderDay(
  day: string,
  dayStat: UiDayStat | null,
  streaks: readonly StreakRun[],
): SliderDay {
  const { type, count } = determineStreakTypeAndCountForDay(day, streaks);
  return { day, dayStat, streakType: type, streakCount: count };
}
