/*
 * Builds the short texts that describe a dose: its time of day, its schedule and its start date.
 * The labels come from the shared check-in and dose data.
 */
import { type CheckInTime, timeOfDayLabels, timeOfDayTimes } from '@/data/check-ins/checkInSchedules';
import type { GLP1Dose } from '@/data/check-ins/glp1MedicationSchedule';
import { getGLP1ScheduleDayLabel } from '@/data/glp1/glp1DoseSchedule';
import { ABBREV_MONTH_DAY_YEAR_FORMAT, formatDate, parseDate } from '@/lib/dateHelper/formatDate';

export const DOSE_TIMES: readonly CheckInTime[] = ['morning', 'afternoon', 'evening', 'anytime'];

/** "Morning 9am" */
export const getDoseTimeTitle = (time: CheckInTime): string =>
  time === 'anytime'
    ? 'Anytime'
    : `${timeOfDayLabels[time]} ${timeOfDayTimes[time].replace(':00 ', '').toLowerCase()}`;

/** "Weekly · Mondays · Morning" */
export function formatGLP1EnrollmentSchedule({
  doseFrequency,
  doseDayOfWeek,
  doseTime,
}: Pick<GLP1Dose, 'doseFrequency' | 'doseDayOfWeek' | 'doseTime'>): string {
  const time = doseTime === 'anytime' ? 'Anytime' : timeOfDayLabels[doseTime];
  // A daily dose returns before the weekday is looked at, so a day that is still set has no
  // effect.
  if (doseFrequency === 'daily') return `Daily pill · ${time}`;
  const day = doseDayOfWeek ? getGLP1ScheduleDayLabel(doseDayOfWeek, { plural: true }) : 'Weekly';
  return `Weekly · ${day} · ${time}`;
}

/**
 * Null, undefined and an empty string all give 'Not set', so `parseDate` only ever gets a text
 * with content.
 */
export const formatGLP1EnrollmentStartDate = (date?: string | null): string =>
  date ? formatDate(parseDate(date), ABBREV_MONTH_DAY_YEAR_FORMAT) : 'Not set';
