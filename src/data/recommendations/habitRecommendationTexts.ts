/*
 * Turns metric types and target values into the words shown for a recommendation, with a fallback
 * where the metric is missing or not an available target.
 */
import { formatTarget } from '@/data/habit-targets/formatTarget';
import { isAvailableTarget } from '@/data/habit-targets/habitMetrics';
import { getDisplayableMetricName } from '@/data/habit-targets/habitMetricTexts';
import { capitalise } from '@/lib/stringUtils';

/** "Total Protein" */
export function getHabitLoopName(metricType?: string | null): string {
  if (!metricType) return 'Habit Loop';
  if (isAvailableTarget(metricType)) return getDisplayableMetricName(metricType);
  // An unknown metric still gets a readable name: the underscores become spaces between
  // capitalised words.
  return metricType.split('_').map(capitalise).join(' ');
}

/** A value and its unit never part at the end of a line. */
const formatOnOneLine = (value: number, metricType: string) =>
  formatTarget(metricType, value).replaceAll(' ', '\u00A0');

export function getFormattedTargetComponents(
  metricType?: string | null,
  recommendedValue?: number | null,
  currentValue?: number | null,
) {
  // Tests the type, not truthiness, so a recommended target of 0 is still formatted. A missing
  // current value gives null for its own part only.
  if (!metricType || typeof recommendedValue !== 'number') return null;
  return {
    recommendedFormatted: formatOnOneLine(recommendedValue, metricType),
    currentFormatted: typeof currentValue === 'number' ? formatOnOneLine(currentValue, metricType) : null,
  };
}
