import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';

const DAYS = /\d{4}-\d\d-\d\d/g;

/**
 * Whether a kept question names days, and none since yesterday. Screens ask about other days each morning, and
 * each question is kept apart: what brings these back at a start lets them grow by every day of use.
 */
export function isAboutPastDays(question: string): boolean {
  const yesterday = shiftClientDate(getTodaysDateFormatted(), -1);
  return question.match(DAYS)?.every((day) => day < yesterday) ?? false;
}
