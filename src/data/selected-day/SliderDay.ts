import {
  determineStreakTypeAndCountForDay,
  type ScoredDay,
  type StreakRun,
  type StreakType,
} from '@/data/dayStats/dayScoreStreaks';

/** A day as the strip and the month show it. */
export interface SliderDay {
  day: string;
  dayStat: ScoredDay | null;
  streakType: StreakType;
  /** How many days the day's streak has; 0 outside one. */
  streakCount: number;
}

export function toSliderDay(
  day: string,
  dayStat: ScoredDay | null,
  streaks: readonly StreakRun[],
): SliderDay {
  const { type, count } = determineStreakTypeAndCountForDay(day, streaks);
  return { day, dayStat, streakType: type, streakCount: count };
}
