import { formatWeightForDisplay } from '@/data/weight/formatWeight';

export interface GoalMeasurement {
  /** An ISO date. */
  date: string;
  value: number;
}

/** Measurements of one type, such as "weight" or "apo_b", oldest first. */
export interface GoalMeasurementGroup {
  type: string;
  measurements: GoalMeasurement[];
}

export type GoalMeasurements = Record<string, GoalMeasurement[]>;

/** One list for each type, oldest first. Of a day that several groups tell of, the first one counts. */
export function mergeGoalMeasurementGroups(groups: readonly GoalMeasurementGroup[]): GoalMeasurements {
  const byType = new Map<string, Map<string, GoalMeasurement>>();
  for (const { type, measurements } of groups) {
    const byDate = byType.get(type) ?? new Map<string, GoalMeasurement>();
    byType.set(type, byDate);
    for (const measurement of measurements)
      if (!byDate.has(measurement.date)) byDate.set(measurement.date, measurement);
  }
  return Object.fromEntries(
    [...byType].map(([type, byDate]) => [
      type,
      [...byDate.values()].toSorted((one, other) => (one.date < other.date ? -1 : 1)),
    ]),
  );
}

export const formatMeasurementValue = (value: number, type: string): string =>
  type.toLowerCase().includes('weight') ? formatWeightForDisplay(value) : String(Math.round(value));
