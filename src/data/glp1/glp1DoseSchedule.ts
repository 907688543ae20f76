/*
 * Reads the dose day and time out of a member's check-in schedules and puts them into words. The
 * schedule of the 'timetable' trigger is the one that counts: its dayOfWeek is reduced to 0, 1 to
 * 7 or null, and frequency, days to wait, labels and summaries build on that number. The clock
 * time comes from activeAt of the same schedule, as seconds for calculation or as text for
 * display. Nothing is kept between calls, and a null day is passed along until a function has a
 * fallback for it.
 */
import {
  AFTERNOON_ACTIVE_AT,
  ANYTIME_ACTIVE_AT,
  API_TIME_TO_TIME_OF_DAY,
  type CheckInSchedule,
  DAILY_DAY_OF_WEEK,
  DAY_OF_WEEK_LABELS,
  EVENING_ACTIVE_AT,
  jsDayToOurDayOfWeek,
  MORNING_ACTIVE_AT,
  timeOfDayTimes,
  WEEKLY_DAY_OPTIONS,
} from '@/data/check-ins/checkInSchedules';
import { findSchedule } from '@/data/check-ins/scheduleChanges';
import { HOUR_MS } from '@/lib/dateHelper/units';

import type { GLP1DoseFrequency } from './GLP1ProgramProfile';
import { withoutOtherOption } from './treatmentStates';

// The member takes her dose when the check-in that asks for it is due.
type Schedules = readonly CheckInSchedule[] | null;
type Now = Date | number;

const DAYS_OF_WEEK = 7;
const HOUR_S = HOUR_MS / 1000;
const DUE_AT_SECONDS: Partial<Record<string, number>> = {
  [MORNING_ACTIVE_AT]: 9 * HOUR_S,
  [AFTERNOON_ACTIVE_AT]: 13 * HOUR_S,
  [EVENING_ACTIVE_AT]: 18 * HOUR_S,
  // A dose without a time counts as one of the morning.
  [ANYTIME_ACTIVE_AT]: 9 * HOUR_S,
};

export const getGLP1TimetableSchedule = (schedules?: Schedules): CheckInSchedule | null =>
  findSchedule(schedules ?? [], 'timetable') ?? null;

/** 0 for every day, 1 to 7 for Sunday to Saturday, null when the schedule does not tell. */
export function getGLP1ScheduleDayOfWeek(schedules?: Schedules): number | null {
  const day = getGLP1TimetableSchedule(schedules)?.dayOfWeek;
  // Matching against the known days turns 8, 2.5, -1 or a missing schedule into null. The daily
  // value 0 survives because ?? replaces only null and undefined.
  return [DAILY_DAY_OF_WEEK, ...WEEKLY_DAY_OPTIONS].find((known) => known === day) ?? null;
}

export function getGLP1DoseFrequencyFromSchedules(schedules?: Schedules): GLP1DoseFrequency | null {
  const day = getGLP1ScheduleDayOfWeek(schedules);
  if (day === null) return null;
  return day === DAILY_DAY_OF_WEEK ? 'daily' : 'weekly';
}

/** Seconds of the clock after midnight. */
export function getGLP1ScheduleDueAtSeconds(schedules?: Schedules): number {
  const times = getGLP1TimetableSchedule(schedules)?.activeAt ?? [];
  // The first entry of activeAt that the table knows wins, so an anytime entry ahead of an evening
  // one gives 9 hours, or 32,400 seconds. An empty list counts as anytime too.
  const known = times.find((time) => time in DUE_AT_SECONDS) ?? ANYTIME_ACTIVE_AT;
  return DUE_AT_SECONDS[known] ?? 0;
}

/** "9:00 AM", or "9 AM" in a compact line. */
export function formatGLP1ScheduleTime(schedules?: Schedules, { compact = false } = {}): string {
  const times = getGLP1TimetableSchedule(schedules)?.activeAt ?? [];
  // Times without a named part of the day drop out here, so the first one that can be named is
  // shown, even when it is not first in the list.
  const [timeOfDay] = times.flatMap((time) => API_TIME_TO_TIME_OF_DAY[time] ?? []);
  if (!timeOfDay) return compact ? 'anytime' : 'Anytime';
  const time = timeOfDayTimes[timeOfDay];
  return compact ? time.replace(':00', '') : time;
}

export function getDaysUntilGLP1Schedule(day: number | null, now: Now = Date.now()): number | null {
  if (day === null) return null;
  if (day === DAILY_DAY_OF_WEEK) return 0;
  const today = jsDayToOurDayOfWeek(new Date(now).getDay());
  // Adding 7 keeps the remainder from going negative: on a Wednesday (4) a Tuesday dose (3) gives
  // (3 - 4 + 7) % 7 = 6, and a Wednesday dose gives 0.
  return (day - today + DAYS_OF_WEEK) % DAYS_OF_WEEK;
}

export function getGLP1ScheduleDayLabel(day: number | null, { plural = false } = {}): string {
  if (day === DAILY_DAY_OF_WEEK) return 'Daily';
  const label = day !== null && DAY_OF_WEEK_LABELS[day];
  if (!label) return 'Dose day';
  return plural ? `${label}s` : label;
}

export function getGLP1DoseRelativeCopy(day: number | null, now?: Now): string | null {
  const days = getDaysUntilGLP1Schedule(day, now);
  if (days === null) return null;
  // Only 0 and 1 have a word of their own; 2 to 6 miss the array and become a count.
  return ['today', 'tomorrow'][days] ?? `in ${days} days`;
}

export function getGLP1NextDoseSummary({ schedules, today }: { schedules?: Schedules; today?: Now }) {
  const day = getGLP1ScheduleDayOfWeek(schedules);
  const detail = getGLP1DoseRelativeCopy(day, today);
  // The detail is null just when the day is, so this one check covers an unreadable schedule.
  if (detail === null) return null;
  const time = formatGLP1ScheduleTime(schedules);
  return day === DAILY_DAY_OF_WEEK
    ? { title: 'Today · every day', detail: time }
    : { title: `${getGLP1ScheduleDayLabel(day)}, ${time}`, detail };
}

interface BannerDose {
  medicationName?: string | null;
  doseAmount?: string | null;
  doseFrequency?: GLP1DoseFrequency | null;
  schedules?: Schedules;
}

/** "Zepbound® 2.5 mg · Mondays 9 AM" */
export function getGLP1BannerDoseDetail({
  medicationName,
  doseAmount,
  doseFrequency,
  schedules,
}: BannerDose): string {
  const name = withoutOtherOption(medicationName);
  // Both parts are needed for the full line. The "other" option counts as no name, and then the
  // frequency alone describes the dose.
  if (!name || !doseAmount) return doseFrequency ? `Your ${doseFrequency} dose` : 'Your dose';
  const day = getGLP1ScheduleDayLabel(getGLP1ScheduleDayOfWeek(schedules), { plural: true });
  return `${name} ${doseAmount} · ${day} ${formatGLP1ScheduleTime(schedules, { compact: true })}`;
}

/**
 * Daily schedules have a distance of 0 on every date. An unreadable one gives null, which is not
 * 0, so it is not due.
 */
export const isGLP1ScheduleDueToday = (schedules?: Schedules, now?: Now): boolean =>
  getDaysUntilGLP1Schedule(getGLP1ScheduleDayOfWeek(schedules), now) === 0;
