import type { GlucoseModel } from '@/data/dbConfig/GlucoseSchema';

/** The kinds of reading that a sensor has measured. */
export const REAL_GLUCOSE_KINDS: readonly string[] = ['directRead', 'timeseries', 'timeseries_stelo'];

/** One reading as screens use it. */
export interface UiGlucose {
  /** In mg/dL. */
  value: number;
  kind: string | null;
  time: number;
}

export const databaseGlucoseToUiGlucose = ({ kind, timestamp, value }: GlucoseModel): UiGlucose => ({
  value,
  kind,
  time: timestamp,
});
export const databaseGlucoseToUiGlucoseArray = (rows: readonly GlucoseModel[]): UiGlucose[] =>
  rows.map(databaseGlucoseToUiGlucose);
