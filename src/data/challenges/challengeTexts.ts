import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';

import { formatDate, parseDate } from '@/lib/dateHelper/formatDate';
import { countOf } from '@/lib/plural';

export const toPercent = (rate: number): string => `${Math.round(rate * 100)}%`;

const DAY = 'EEE, MMM d';

/** Years stand there only for what lies in other years. */
export function formatChallengeDateRange(startDate: string, endDate: string): string {
  const [start, end] = [parseDate(startDate), parseDate(endDate)];
  const thisYear = new Date().getFullYear();
  const isNear = start.getFullYear() === thisYear || end.getFullYear() === thisYear;
  return `${formatDate(start, DAY)} - ${formatDate(end, isNear ? DAY : `${DAY}, yyyy`)}`;
}

/** "Starts in 5 days" */
export function formatChallengeStartText(startDate: string, today: string): string {
  const days = differenceInCalendarDays(parseDate(startDate), parseDate(today));
  if (days === 0) return 'Starts today!';
  if (days === 1) return 'Starts tomorrow';
  if (days > 1) return `Starts in ${days} days`;
  return days === -1 ? 'Started yesterday' : `Started ${-days} days ago`;
}

/** "today!", "in 3 days on Thursday" or, from a week on, "on Mon, Jun 1". */
export function formatChallengeStart(startDate: string, today: string, dateFormat = DAY): string {
  const start = parseDate(startDate);
  const days = differenceInCalendarDays(start, parseDate(today));
  if (days <= 0) return 'today!';
  if (days === 1) return 'tomorrow';
  return days < 7 ? `in ${days} days on ${formatDate(start, 'EEEE')}` : `on ${formatDate(start, dateFormat)}`;
}

/** Only the last days are counted down. */
export function computeFinalDaysText(daysLeft: number): string | null {
  if (daysLeft < 0 || daysLeft > 3) return null;
  if (daysLeft === 0) return 'Final Day!';
  return `${countOf(daysLeft, 'Day')} Left!`;
}

/** "Longest streak: 9 days 👏"; nothing below two days. */
export const formatLongestStreak = (days: number): string | null =>
  days > 1 ? `Longest streak: ${days} days${days > 5 ? ' 👏' : ''}` : null;
