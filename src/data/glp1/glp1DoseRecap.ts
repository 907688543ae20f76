import { addDays } from 'date-fns/addDays';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { endOfDay } from 'date-fns/endOfDay';
import { startOfDay } from 'date-fns/startOfDay';

import type { CheckInResponse } from '@/data/check-ins/CheckInResponse';
import type { UiDayStat } from '@/data/dayStats/UiDayStat';
import { formatNumber } from '@/lib/formatNumber';
import { roundToDecimals } from '@/lib/roundToDecimals';

import { DOSE_TAKEN_VALUE } from './glp1DoseAnswers';
import { parseStrictClientDate } from './glp1ProgramWeek';

type Responses = readonly Pick<CheckInResponse, 'questionId' | 'answer' | 'timestamp'>[];

const WEEK = 7;
const MOST_WEEKS = 52;
const WEEKS_WITHOUT_START = 4;
const DAYS_AROUND_START = 7;

interface AdherenceWindow {
  start: Date;
  end: Date;
  totalWeeks: number;
}

interface WindowOf {
  /** "yyyy-MM-dd" */
  medicationStartDate?: string | null;
  today?: Date | number;
  maxWeeks?: number;
  fallbackWeeks?: number;
}

/** The weeks from the first day on the medication until today, or the last ones where that is too long ago. */
export function getDoseAdherenceWindow({
  medicationStartDate,
  today = Date.now(),
  maxWeeks = MOST_WEEKS,
  fallbackWeeks = WEEKS_WITHOUT_START,
}: WindowOf): AdherenceWindow {
  const end = endOfDay(today);
  const started = parseStrictClientDate(medicationStartDate);
  const daysSinceStart = started && Math.max(0, differenceInCalendarDays(today, started));
  const weeks = daysSinceStart === null ? fallbackWeeks : Math.floor(daysSinceStart / WEEK) + 1;
  const totalWeeks = Math.max(1, Math.min(weeks, maxWeeks));
  const reachesStart = daysSinceStart !== null && weeks <= maxWeeks;
  const days = reachesStart ? daysSinceStart : totalWeeks * WEEK - 1;
  return { start: addDays(startOfDay(today), -days), end, totalWeeks };
}

interface DosesOf {
  responses: Responses;
  doseQuestionId: string;
  medicationStartDate?: string | null;
  today?: Date | number;
}

/** In how many weeks the member has answered for a dose. Weeks count from the first day, not from Sunday. */
export function computeDoseAdherence({
  responses,
  doseQuestionId,
  medicationStartDate,
  today = Date.now(),
}: DosesOf): { loggedWeeks: number; totalWeeks: number } {
  const { start, end, totalWeeks } = getDoseAdherenceWindow({ medicationStartDate, today });
  const weeks = responses
    .filter(({ questionId, timestamp }) => questionId === doseQuestionId && timestamp <= end.getTime())
    .map(({ timestamp }) => Math.floor(differenceInCalendarDays(timestamp, start) / WEEK))
    .filter((week) => week >= 0);
  return { loggedWeeks: new Set(weeks).size, totalWeeks };
}

/** Where doses before today's are looked for. */
export const getPriorTakenDoseHistoryWindow = ({
  medicationStartDate,
  programStartDate,
  today,
}: Pick<WindowOf, 'medicationStartDate' | 'today'> & { programStartDate?: string | null }): AdherenceWindow =>
  getDoseAdherenceWindow({
    medicationStartDate: medicationStartDate ?? programStartDate,
    today,
    fallbackWeeks: MOST_WEEKS,
  });

/** Whether the member has taken a dose before today: only then she can feel one. */
export const hasPriorTakenDose = ({
  responses,
  doseQuestionId,
  today = Date.now(),
}: Omit<DosesOf, 'medicationStartDate'>): boolean =>
  responses.some(
    ({ answer, questionId, timestamp }) =>
      questionId === doseQuestionId && answer === DOSE_TAKEN_VALUE && timestamp < startOfDay(today).getTime(),
  );

/** The days around the start, among which the first weight is looked for. */
export function getBaselineWeightWindow(startDate?: string | null): { start: Date; end: Date } {
  const start = parseStrictClientDate(startDate) ?? startOfDay(Date.now());
  return { start: addDays(start, -DAYS_AROUND_START), end: addDays(start, DAYS_AROUND_START) };
}

/** The weight, in pounds, of the day nearest to the start; of two as near, that of the earlier day. */
export function selectBaselineWeightNearStart(
  days: readonly Pick<UiDayStat, 'clientDateStr' | 'weightAvg'>[],
  startDate?: string | null,
): number | null {
  const start = parseStrictClientDate(startDate);
  if (!start) return null;
  const [nearest] = days
    .flatMap(({ clientDateStr, weightAvg }) => {
      const day = parseStrictClientDate(clientDateStr);
      const distance = day && Math.abs(differenceInCalendarDays(day, start));
      return typeof weightAvg === 'number' && distance !== null && distance <= DAYS_AROUND_START
        ? { distance, weightAvg }
        : [];
    })
    .toSorted((one, other) => one.distance - other.distance);
  return nearest?.weightAvg ?? null;
}

/** "-2.4 lbs since start", or null where nothing has changed. */
export function formatWeightDeltaSinceStart({
  baselineWeight,
  currentWeight,
}: {
  baselineWeight?: number | null;
  currentWeight?: number | null;
}): string | null {
  if (typeof baselineWeight !== 'number' || typeof currentWeight !== 'number') return null;
  const change = roundToDecimals(currentWeight - baselineWeight, 1);
  return change ? `${change > 0 ? '+' : ''}${formatNumber(change, 1, 1)} lbs since start` : null;
}
