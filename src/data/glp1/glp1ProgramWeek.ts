import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { isValid } from 'date-fns/isValid';

import { parseDate } from '@/lib/dateHelper/formatDate';

import type { GLP1ProgramProfile } from './GLP1ProgramProfile';
import type { GLP1TreatmentState } from './treatmentStates';

const CLIENT_DATE = /^\d{4}-\d{2}-\d{2}$/;

/** The midnight of a "yyyy-MM-dd" day, or null for any other text. */
export function parseStrictClientDate(text?: string | null): Date | null {
  if (!text || !CLIENT_DATE.test(text)) return null;
  const date = parseDate(text);
  return isValid(date) ? date : null;
}

/** The first seven days are week 1. So is the time before them, and one without a beginning. */
export function getGLP1ProgramWeek(startDate?: string | null, now: Date | number = Date.now()): number {
  const start = parseStrictClientDate(startDate);
  if (!start) return 1;
  return Math.floor(Math.max(0, differenceInCalendarDays(now, start)) / 7) + 1;
}

/** Weeks count from the first day on the medication, else from that of the program. */
export const getProgramStart = (
  profile?: Pick<GLP1ProgramProfile, 'medicationStartDate'>,
  program?: { startDate: string | null } | null,
): string | null => profile?.medicationStartDate ?? program?.startDate ?? null;

const STORY = 'glp1-program-';
const STORIES_OF_WEEKS = ['your-journey', 'starting-out', 'protein', 'fiber', 'exercise', 'plateaus'];
const STORIES_OF_STATES: Partial<Record<GLP1TreatmentState, string>> = {
  considering: 'your-journey',
  prescribed_not_started: 'your-journey',
  tapering_or_stopped: 'tapering',
  maintenance: 'maintenance',
};

/** The story that fits where the member is. */
export function selectGLP1FeaturedStorySlug({
  treatmentState,
  weekNumber,
}: {
  treatmentState?: GLP1TreatmentState;
  weekNumber: number;
}): string {
  const week = Math.min(Math.max(1, weekNumber), STORIES_OF_WEEKS.length);
  return STORY + ((treatmentState && STORIES_OF_STATES[treatmentState]) ?? STORIES_OF_WEEKS[week - 1]);
}
