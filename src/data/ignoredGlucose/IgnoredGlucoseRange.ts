import type { IgnoredGlucoseModel } from '@/data/dbConfig/IgnoredGlucoseSchema';

/** A stretch of glucose that does not count in the member's statistics. */
export interface IgnoredGlucoseRange {
  id: string;
  startTime: number;
  /** A stretch without an end leaves the charts as they are. */
  endTime: number | null;
  type: string;
  /** The log that the stretch belongs to. */
  childOfHealthLogId?: string;
}

export const databaseIgnoredGlucoseToUiIgnoredGlucose = (row: IgnoredGlucoseModel): IgnoredGlucoseRange => ({
  id: row.id,
  startTime: row.startTime ?? 0,
  endTime: row.endTime ?? null,
  type: row.type,
  childOfHealthLogId: row.childOfHealthLogId ?? undefined,
});

export const databaseIgnoredGlucosesToUiIgnoredGlucoses = (rows: readonly IgnoredGlucoseModel[]) =>
  rows.map(databaseIgnoredGlucoseToUiIgnoredGlucose);
