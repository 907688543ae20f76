import { addDays } from 'date-fns/addDays';
import { startOfDay } from 'date-fns/startOfDay';

import type { CheckInSchedule } from '@/data/check-ins/checkInSchedules';
import { formatDate, parseDate } from '@/lib/dateHelper/formatDate';
import { HOUR_MS } from '@/lib/dateHelper/units';

import {
  getDaysUntilGLP1Schedule,
  getGLP1ScheduleDayOfWeek,
  getGLP1ScheduleDueAtSeconds,
} from './glp1DoseSchedule';

const SOON_MS = 24 * HOUR_MS;

/** The dose that comes next, or is due. */
export interface GLP1NextDose {
  /** ISO date-time. */
  scheduledAt: string;
  /** "yyyy-MM-dd" */
  scheduledDate: string;
  /** "due", "overdue", "upcoming" or, from the backend, "completed". */
  status: string;
  /** It is due within a day, or was due already. */
  isActionable: boolean;
  medicationLabel?: string | null;
  checkInId?: string | null;
}

interface LocalDose {
  schedules?: readonly CheckInSchedule[] | null;
  checkInId?: string | null;
  medicationLabel?: string | null;
  now?: Date | number;
}

/** What the schedule alone tells of the next dose. Whether today's was taken, only the backend knows. */
export function buildLocalGLP1NextDose({
  schedules,
  checkInId = null,
  medicationLabel = null,
  now = Date.now(),
}: LocalDose): GLP1NextDose | null {
  const days = getDaysUntilGLP1Schedule(getGLP1ScheduleDayOfWeek(schedules), now);
  if (days === null) return null;
  const due = addDays(startOfDay(now), days);
  // By the clock on the wall: the night before may have been longer.
  due.setHours(0, 0, getGLP1ScheduleDueAtSeconds(schedules));
  const wait = due.getTime() - Number(now);
  return {
    scheduledAt: due.toISOString(),
    scheduledDate: formatDate(due),
    status: days > 0 ? 'upcoming' : wait < 0 ? 'overdue' : 'due',
    isActionable: wait <= SOON_MS,
    medicationLabel,
    checkInId,
  };
}

const waitFor = ({ scheduledAt }: GLP1NextDose, now: number): number => Date.parse(scheduledAt) - now;

/** Whether the dose deserves a large card: it is due, or will be within a day. */
export function isGLP1NextDoseProminent(dose?: GLP1NextDose | null, now = Date.now()): boolean {
  if (!dose || dose.status === 'completed') return false;
  return dose.isActionable || waitFor(dose, now) <= SOON_MS;
}

/** Milliseconds until the dose becomes prominent, when it still has to. */
export function getGLP1DoseProminenceBoundaryDelay(
  dose?: GLP1NextDose | null,
  now = Date.now(),
): number | null {
  if (!dose || dose.status === 'completed' || isGLP1NextDoseProminent(dose, now)) return null;
  const delay = waitFor(dose, now) - SOON_MS;
  return delay > 0 ? delay : null;
}

/** Milliseconds until the day of a completed dose is over, and with it what the card tells. */
export function getGLP1CompletedDoseDayRefreshDelay(
  dose?: GLP1NextDose | null,
  now = Date.now(),
): number | null {
  if (dose?.status !== 'completed') return null;
  const end = addDays(startOfDay(parseDate(dose.scheduledDate)), 1).getTime();
  return Number.isNaN(end) ? null : Math.max(0, end - now);
}
