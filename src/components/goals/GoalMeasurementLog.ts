/*
 * Flattens measurements grouped by type into one list for display, keeping the wanted types and
 * sorting them by day in a new array.
 */
import type { GoalMeasurement } from '@/data/goals/goalMeasurements';
import { ABBREV_MONTH_DAY_YEAR_FORMAT, formatDate, parseDate } from '@/lib/dateHelper/formatDate';

/** A measurement as it is listed. */
export interface GoalMeasurementLog {
  date: Date;
  value: number;
  type: string;
  /**
   * Undefined for a type that has no entry in LABELS; such a log is still listed.
   */
  typeLabel?: string;
  formattedDate: string;
}

const LABELS: Partial<Record<string, string>> = {
  weight: 'Weight',
  fasting_glucose: 'Fasting Glucose',
  waking_glucose: 'Waking Glucose',
  apo_b: 'ApoB',
};

const toLog = (type: string, measurement: GoalMeasurement): GoalMeasurementLog => {
  // Parsed once and kept as a Date, since sorting needs its time and the text is formatted from
  // the same value.
  const date = parseDate(measurement.date);
  return {
    date,
    value: measurement.value,
    type,
    typeLabel: LABELS[type],
    formattedDate: formatDate(date, ABBREV_MONTH_DAY_YEAR_FORMAT),
  };
};

/** All logs of these types together, newest first. */
export const listGoalLogs = (
  measurements: Record<string, GoalMeasurement[]>,
  types: readonly string[],
): GoalMeasurementLog[] =>
  Object.entries(measurements)
    .filter(([type]) => types.includes(type))
    .flatMap(([type, list]) => list.map((measurement) => toLog(type, measurement)))
    .toSorted((one, other) => other.date.getTime() - one.date.getTime());
