import type { UiZone } from '@/data/zones/UiZone';

/** One point of a glucose series. */
export interface ChartGlucosePoint {
  type: 'glucose' | 'ignored_glucose';
  /** The zone that the reading belongs to. */
  zone: Pick<UiZone, 'id' | 'range' | 'entries'> | null;
  time: Date;
  timestamp: number;
  /** In mg/dL, with two decimals; -1 before the first reading. */
  value: number;
  /** The reading from which the point was drawn on. */
  displayValue: string;
  valueOutOfRange: boolean;
  /** The line is not drawn here. */
  hideValue: boolean;
  /** It lies between the last reading of today and now. */
  pending: boolean;
  kind: string | null;
  sourceIsSteloStreaming: boolean;
}
