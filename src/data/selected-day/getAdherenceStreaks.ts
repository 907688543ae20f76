import type { StreakType } from '@/data/dayStats/dayScoreStreaks';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';

export interface DayAdherence {
  date: string;
  achieved: boolean;
}

export interface AdherenceStreak {
  streakType: StreakType;
  /** Only the last day of a streak has it; 0 on all others. */
  streakCount: number;
}

/** The days in a row on which a challenge was kept. Here a missing day ends the row. */
export function getAdherenceStreaks(achieved: Readonly<Record<string, boolean>>) {
  const isKept = (day: string) => achieved[day] === true;
  const countBackFrom = (day: string): number =>
    isKept(day) ? 1 + countBackFrom(shiftClientDate(day, -1)) : 0;

  const streakOf = (day: string): AdherenceStreak => {
    const none = { streakType: 'none', streakCount: 0 } as const;
    if (!isKept(day)) return none;
    const [before, after] = [isKept(shiftClientDate(day, -1)), isKept(shiftClientDate(day, 1))];
    if (before && after) return { streakType: 'middle', streakCount: 0 };
    if (before) return { streakType: 'end', streakCount: countBackFrom(day) };
    return after ? { streakType: 'start', streakCount: 0 } : none;
  };
  return Object.fromEntries(Object.keys(achieved).map((day) => [day, streakOf(day)]));
}
