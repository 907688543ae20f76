/*
 * Gathers what a glucose chart shows besides its line: entries of zones, anomalies, sleep and
 * waking, the review of the day, insights and lifestyle entries. formatEntries places them by the
 * readings and sorts them, and only then does the range cut them.
 */
import type { UiEntry } from '@/data/entries/UiEntry';
import { createWakeLogFromOriginalSleepEntry } from '@/data/sleep/wakeEntry';
import type { UiZone } from '@/data/zones/UiZone';
import { MINUTE_MS } from '@/lib/dateHelper/units';

import { type ChartEntry, type ChartItem, formatEntries } from './ChartEntry';
import type { UiGlucose } from './UiGlucose';
import type { UiAnomaly } from './useAnomaliesInRange';

/** A rapid change this close to a meal or an exercise needs no explanation. */
const EXPLAINED_WITHIN = 15 * MINUTE_MS;

export const formatAnomalyEntry = ({ id, startTime }: UiAnomaly): ChartItem => ({
  id,
  title: '',
  note: '',
  imageKey: null,
  isExcludedFromZone: false,
  timestamp: startTime,
  type: 'GLUCOSE_ANOMALY',
  machineState: 'COMPLETE',
});

/** All that stands on the chart of a range, by time. */
export function getChartEntries(
  [start, end]: readonly [start: number, end: number],
  readings: readonly UiGlucose[],
  sleep: readonly UiEntry[],
  anomalies: readonly UiAnomaly[],
  zones: readonly UiZone[],
  dayReviewEntry: ChartItem | null,
  insightEntries: readonly ChartItem[],
  lifestyleEntries: readonly UiEntry[],
): ChartEntry[] {
  const zoneEntries = zones.flatMap(({ entries }) => entries);
  // Exactly 15 minutes away is far enough. Without any zone entries the test holds for each
  // anomaly, so they all stay.
  const isUnexplained = ({ startTime }: UiAnomaly) =>
    zoneEntries.every(({ timestamp }) => Math.abs(timestamp - startTime) >= EXPLAINED_WITHIN);
  const items: ChartItem[] = [
    ...zoneEntries,
    ...anomalies.filter(isUnexplained).map(formatAnomalyEntry),
    ...sleep,
    ...sleep.flatMap((night) => createWakeLogFromOriginalSleepEntry(night) ?? []),
    ...(dayReviewEntry ? [dayReviewEntry] : []),
    ...insightEntries,
    ...lifestyleEntries,
  ];
  // The range is applied last because a night that began before it may still have its waking
  // inside.
  return formatEntries(items, readings).filter(({ timestamp }) => start <= timestamp && timestamp <= end);
}
