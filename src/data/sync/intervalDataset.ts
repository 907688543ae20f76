import { database } from '@/data/dbConfig/database';
import type { SyncedDaysDataset } from '@/data/syncControl/syncedDays';
import type { Query } from '@/lib/database/Query';
import type { Row, Table } from '@/lib/database/table';
import { formatDate } from '@/lib/dateHelper/formatDate';

import { maybeSyncData } from './maybeSyncData';
import { pulls } from './pulls';
import { syncInBackground } from './syncInBackground';
import type { SyncResult } from './SyncResult';
import { upsertRecordsOrDeleteMissingOnes } from './upsertRecordsOrDeleteMissingOnes';

interface Options<T extends Table, Answer> {
  datasetType: SyncedDaysDataset;
  table: T;
  /** The stored rows that begin in the range. */
  rowsInRange(from: number, to: number): Query<T>;
  /** Asks the backend for whole days. */
  request(days: { fromDate: string; toDate: string }): Promise<Answer>;
  recordsOf(answer: Answer): readonly (Partial<Row<T>> & { id: string })[];
}

/** Spans of time that the backend finds in the member's glucose, pulled day by day. */
export function intervalDataset<T extends Table, Answer>(options: Options<T, Answer>) {
  const { datasetType, table, rowsInRange, request, recordsOf } = options;

  /** Makes the stored rows that begin in the range those of the answer. */
  async function store(answer: Answer, from: Date, to: Date, resetsBefore: number): Promise<SyncResult> {
    const records = recordsOf(answer);
    const stored = rowsInRange(from.getTime(), to.getTime());
    await upsertRecordsOrDeleteMissingOnes(table, stored, records, resetsBefore);
    return { created: records.length, updated: 0, deleted: 0 };
  }

  async function syncFunction(from: Date, to: Date): Promise<void> {
    const resetsBefore = database.resets;
    const answer = await request({ fromDate: formatDate(from), toDate: formatDate(to) });
    await store(answer, from, to, resetsBefore);
  }

  /** Pulls the days of the range: those not pulled yet, or all when forced. */
  const pull = (fromDate: Date, toDate: Date, forceSync = false) =>
    maybeSyncData({ datasetType, fromDate, toDate, forceSync, syncFunction });

  /** For whoever does not wait for the rows. The screens that show them ask again when it fails. */
  function startPull(...range: Parameters<typeof pull>): void {
    const pulled = pull(...range);
    syncInBackground(datasetType, pulled);
    pulled.catch(() => pulls.invalidateQueries({ queryKey: [datasetType] }));
  }

  return { store, pull, startPull };
}
