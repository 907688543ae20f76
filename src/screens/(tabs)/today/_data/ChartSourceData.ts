import type { UiEntry } from '@/data/entries/UiEntry';
import type { UiGlucose } from '@/data/glucose/UiGlucose';
import type { UiGlucoseState } from '@/data/glucose/UiGlucoseState';
import type { UiAnomaly } from '@/data/glucose/useAnomaliesInRange';
import type { IgnoredGlucoseRange } from '@/data/ignoredGlucose/IgnoredGlucoseRange';
import type { UiZone } from '@/data/zones/UiZone';

/** Everything local that the chart of a window is made of. What cannot be read is null. */
export interface ChartSourceData {
  /** The window that it belongs to, so that the chart of the day before stays whole until the next one is in. */
  range: readonly [start: number, end: number];
  metrics: UiGlucose[] | null;
  zones: UiZone[] | null;
  sleep: UiEntry[] | null;
  glucoseStates: UiGlucoseState[] | null;
  anomalies: UiAnomaly[] | null;
  ignoredGlucose: IgnoredGlucoseRange[] | null;
  lifestyle: UiEntry[] | null;
}
