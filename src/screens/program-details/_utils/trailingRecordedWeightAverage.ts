import type { GoalMeasurement } from '@/data/goals/goalMeasurements';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';

const DAY = /^\d{4}-\d{2}-\d{2}$/;

/**
 * The mean of the days with a weigh-in, over the week that ends with the latest of them. Of a day's weigh-ins the first
 * one counts.
 */
export function trailingRecordedWeightAverage(
  measurements: readonly GoalMeasurement[],
  windowDays = 7,
): { value: number; count: number } | undefined {
  const byDay = new Map<string, number>();
  for (const { date, value } of measurements) {
    const day = date.slice(0, 10);
    if (DAY.test(day) && Number.isFinite(value) && value > 0 && !byDay.has(day)) byDay.set(day, value);
  }
  const latest = [...byDay.keys()].toSorted().at(-1);
  if (!latest) return undefined;
  const start = shiftClientDate(latest, 1 - windowDays);
  const values = [...byDay].flatMap(([day, value]) => (day >= start ? value : []));
  return { value: values.reduce((sum, value) => sum + value, 0) / values.length, count: values.length };
}
