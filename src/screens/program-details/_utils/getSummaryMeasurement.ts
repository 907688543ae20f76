/*
 * Picks the latest measurement that fits a program's goal and prepares it for display, with a note
 * on how to read it or when to test again.
 */
import { formatMeasurementValue, type GoalMeasurementGroup } from '@/data/goals/goalMeasurements';
import { getGoalMeasurementInfo, type ProgramDefinition } from '@/data/programs/ProgramDefinition';

const LABELS: Readonly<Record<string, string>> = {
  weight_weekly_avg: 'Weight',
  fasting_glucose: 'Fasting Glucose',
  apo_b: 'ApoB',
};

/** The newest value of what the program's goal is measured by, if there is any. */
export function getSummaryMeasurement(
  definition: ProgramDefinition,
  groups: readonly GoalMeasurementGroup[],
  daysUntilEnd?: number,
) {
  const info = getGoalMeasurementInfo(definition);
  if (!info) return undefined;
  // Dates are compared as text, newest first, which is right as long as they are all written year
  // first.
  const [latest] = groups
    .filter(({ type }) => type === info.summaryMeasurement)
    .flatMap(({ measurements }) => measurements)
    .toSorted((one, other) => other.date.localeCompare(one.date));
  if (!latest) return undefined;
  const { summaryMeasurement: type, needsRetest, unit, label } = info;
  return {
    label: LABELS[type] ?? label,
    value: formatMeasurementValue(latest.value, type),
    unit,
    isWeight: type.includes('weight'),
    note: getNote(type, needsRetest, daysUntilEnd),
  };
}

/**
 * NaN stands for an end that is not known, and then no retest is mentioned. Weight is checked
 * first, so it never gets a retest note. With 12 days left it reads "Retest in 12d", with 0 or
 * fewer "Time to retest".
 */
function getNote(type: string, needsRetest: boolean, daysUntilEnd = NaN): string | undefined {
  if (type.includes('weight')) return 'Weekly average';
  if (!needsRetest || Number.isNaN(daysUntilEnd)) return undefined;
  return daysUntilEnd > 0 ? `Retest in ${daysUntilEnd}d` : 'Time to retest';
}
