import type { GlucoseStatesModel } from '@/data/dbConfig/GlucoseStatesSchema';

import type { UiGlucose } from './UiGlucose';

/** A stretch that the backend has found in the readings, such as a spike or the recovery after it. */
export interface UiGlucoseState {
  id: string;
  type: string;
  startTime: number;
  endTime: number | null;
  unroundedStartTime: number;
  /** A state that still goes on has none. */
  unroundedEndTime: number | null;
  peak: UiGlucose | null;
  bottom: UiGlucose | null;
  previousState: string;
  threshold: number;
  /** In mg/dL. */
  baseline: number;
}

const extreme = (time?: number | null, value?: number | null): UiGlucose | null =>
  time || value ? { time: time ?? 0, value: value ?? 0, kind: 'directRead' } : null;

export const databaseGlucoseStateToUiGlucoseState = (row: GlucoseStatesModel): UiGlucoseState => ({
  id: row.id,
  type: row.type,
  startTime: row.startTime,
  endTime: row.endTime ?? null,
  unroundedStartTime: row.unroundedStartTime,
  unroundedEndTime: row.unroundedEndTime ?? null,
  peak: extreme(row.peakTime, row.peakValue),
  bottom: extreme(row.bottomTime, row.bottomValue),
  previousState: row.previousState ?? '',
  threshold: row.threshold ?? 0,
  baseline: row.baseline ?? 0,
});

export const databaseGlucoseStatesToUiGlucoseStates = (rows: readonly GlucoseStatesModel[]) =>
  rows.map(databaseGlucoseStateToUiGlucoseState);
