import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';

import { formatDate, NATURAL_MONTH_DAY_FORMAT, parseDate } from '@/lib/dateHelper/formatDate';

import type { ActiveGoalProgress } from './useGetProgressForActiveGoalQuery';

const PROGRAM_DAYS = 60;
const DAYS_TO_WIN = 45;
const ALLOWED_MISSES = PROGRAM_DAYS - DAYS_TO_WIN;

const STATE_LABELS = {
  complete: 'Complete',
  overdue: 'Overdue',
  on_track: 'On-track',
  at_risk: 'At Risk',
} as const;
export type ProgramState = keyof typeof STATE_LABELS;

function getState(daysWon: number, flexDays: number, isLate: boolean): ProgramState {
  if (daysWon > DAYS_TO_WIN) return 'complete';
  if (isLate) return 'overdue';
  return flexDays > 0 ? 'on_track' : 'at_risk';
}

/** Counts the program's days: won ones against 60, missed ones against the flex days. */
export function getProgramProgress(
  { dueDate, predictedEndDate, daysHistory }: ActiveGoalProgress,
  today: string,
) {
  const window = daysHistory.slice(-PROGRAM_DAYS);
  const daysWon = window.filter(({ isMet }) => isMet).length;
  const isTodayMet = daysHistory.some(({ date, isMet }) => date === today && isMet);
  // Today can still be won, so it is no miss yet.
  const misses = window.length - daysWon - (isTodayMet ? 0 : 1);
  const flexDays = Math.max(0, ALLOWED_MISSES - misses);
  const state = getState(daysWon, flexDays, dueDate !== predictedEndDate);
  const end = parseDate(predictedEndDate);
  const ahead = Array.from({ length: PROGRAM_DAYS - window.length }, () => ({ date: '', isMet: false }));
  return {
    daysWon,
    daysUntilEnd: differenceInCalendarDays(end, parseDate(today)),
    flexDays,
    predictedEndDate: formatDate(end, NATURAL_MONTH_DAY_FORMAT),
    /** One cell each; a day that is still ahead has no date. */
    days: [...window, ...ahead],
    state,
    stateLabel: STATE_LABELS[state],
  };
}
