import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';

import { parseDate } from '@/lib/dateHelper/formatDate';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';
import { roundToDecimals } from '@/lib/roundToDecimals';

import type { Challenge, ChallengeDayAdherence } from './Challenge';

type Days = readonly ChallengeDayAdherence[] | null | undefined;

const isMet = ({ adherence }: ChallengeDayAdherence) => adherence?.achieved === true;

/** How many days the challenge has from its first day to the given one, both counted. */
export const calculateTotalDays = (startDate: string, date: string): number =>
  differenceInCalendarDays(parseDate(date), parseDate(startDate)) + 1;

/** A day still in progress counts only once it is met, so that it never pulls the rate down. */
const countCompletedDays = (days: Days, today: string): number =>
  (days ?? []).filter((day) => day.dateKey !== today || isMet(day)).length;

/** The share of days that the reward asks for, in steps of five per cent. */
export function calculateRequiredRate(daysRequired: number | null, totalDays: number): number | null {
  if (daysRequired === null || totalDays <= 0) return null;
  return (Math.floor(((daysRequired / totalDays) * 100) / 5) * 5) / 100;
}

/** How many days must be met one after another to reach the required rate again. Null when none do, or need to. */
export function calculateDaysToGetOnTrack(
  daysMet: number,
  countedDays: number,
  daysRequired: number | null,
  totalDays: number,
): number | null {
  const required = calculateRequiredRate(daysRequired, totalDays);
  const rate = countedDays > 0 ? daysMet / countedDays : 0;
  if (required === null || required >= 1 || rate >= required) return null;
  const exact = (required * countedDays - daysMet) / (1 - required);
  // A hair above a whole number is that number.
  const days = Math.ceil(roundToDecimals(exact, 3));
  return days > 0 && days <= totalDays - countedDays ? days : null;
}

/** The runs of met days without a gap, oldest first. */
function findRuns(days: Days): { length: number; last: string }[] {
  const runs: { length: number; last: string }[] = [];
  const keys = new Set((days ?? []).filter(isMet).map(({ dateKey }) => dateKey));
  for (const key of [...keys].toSorted()) {
    const run = runs.at(-1);
    if (run && shiftClientDate(run.last, 1) === key) {
      run.length++;
      run.last = key;
    } else runs.push({ length: 1, last: key });
  }
  return runs;
}

export const calculateLongestStreak = (days: Days): number =>
  Math.max(0, ...findRuns(days).map(({ length }) => length));

/** The met days in a row up to and with the day. */
export const getStreakAt = (days: Days, date: string): number => {
  const until = (days ?? []).filter(({ dateKey }) => dateKey <= date);
  const run = findRuns(until).at(-1);
  return run?.last === date ? run.length : 0;
};

export type ChallengeProgress = ReturnType<typeof getChallengeProgress>;

/** How the member does in a challenge on the "yyyy-MM-dd" day. One that is over counts all of its days. */
export function getChallengeProgress(
  challenge: Challenge,
  today: string,
  isOver = today > challenge.endDate,
) {
  const { dailyAdherenceByDay: days, daysRequired, endDate, startDate } = challenge;
  const totalDays = calculateTotalDays(startDate, endDate);
  const currentDay = calculateTotalDays(startDate, today);
  const daysMet = challenge.daysMet ?? 0;
  const countedDays = isOver ? totalDays : countCompletedDays(days, today);
  const rate = countedDays > 0 ? daysMet / countedDays : 0;
  const requiredRate = calculateRequiredRate(daysRequired, totalDays);
  const isTodayMet = !!days?.some((day) => day.dateKey === today && isMet(day));
  return {
    totalDays,
    currentDay,
    /** After today. */
    daysLeft: totalDays - currentDay,
    daysMet,
    countedDays,
    rate,
    requiredRate,
    /** The challenge begins today, and nothing is met yet. */
    isFirstDayOpen: !isOver && currentDay === 1 && !rate,
    isOnTrack: requiredRate === null || rate >= requiredRate,
    isGoalMet: daysRequired === null || daysMet >= daysRequired,
    daysToGetOnTrack: isOver
      ? null
      : calculateDaysToGetOnTrack(daysMet, countedDays, daysRequired, totalDays),
    isTodayMet,
    /** With today once it is met; until then the run that today can continue. */
    streak: getStreakAt(days, isTodayMet ? today : shiftClientDate(today, -1)),
  };
}
