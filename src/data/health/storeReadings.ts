import { startOfDay } from 'date-fns/startOfDay';

import { database } from '@/data/dbConfig/database';
import type { SyncResult } from '@/data/sync/SyncResult';
import { oneOf } from '@/lib/database/match';
import { insert, remove } from '@/lib/database/operations';
import type { Row } from '@/lib/database/table';

import { readingsInRange, type ReadingsTable } from './readingQueries';
import type { HealthMetrics } from './syncMetricsQuery';

interface Options {
  /** What `database.resets` was before the readings were asked for. */
  resetsBefore: number;
  /** Stores this range anew when the backend's times for it differ from the stored ones. */
  replaceIn?: readonly [from: Date, to: Date];
}

/**
 * Stores the readings whose time is not stored yet; a stored one keeps its value. All happens in one
 * transaction, so a day that is stored anew is never seen empty.
 */
export async function storeReadings(
  table: ReadingsTable,
  metrics: HealthMetrics,
  { resetsBefore, replaceIn }: Options,
): Promise<SyncResult> {
  if (metrics.length || replaceIn)
    await database.write(async (writer) => {
      const outdated = replaceIn ? await outdatedRows(table, metrics, replaceIn) : [];
      const ids = metrics.map(({ time }) => String(time));
      const stored = await database
        .query(table)
        .where({ id: oneOf(ids) })
        .fetch();
      const known = new Set(stored.map(({ id }) => id));
      for (const { id } of outdated) known.delete(id);

      const inserts = metrics.flatMap(({ time, value, kind }) => {
        const id = String(time);
        if (known.has(id)) return [];
        known.add(id);
        return [insert(table, { id, clientTime: time, timestamp: time, value, kind })];
      });
      await writer.batch([...outdated.map((row) => remove(table, row)), ...inserts]);
    }, resetsBefore);
  return { created: metrics.length, updated: 0, deleted: 0 };
}

/** All stored readings of the range, or none when their times are those of the backend. */
async function outdatedRows(
  table: ReadingsTable,
  metrics: HealthMetrics,
  [from, to]: readonly [Date, Date],
): Promise<Row<ReadingsTable>[]> {
  const stored = await readingsInRange(table, from.getTime(), to.getTime()).fetch();
  const [oldest] = stored;
  if (!oldest) return [];
  const dayStart = startOfDay(oldest.timestamp).getTime();
  const times = metrics.map(({ time }) => time).filter((time) => time > dayStart);
  const isSame =
    times.length === stored.length && times.every((time, index) => time === stored[index]?.timestamp);
  return isSame ? [] : stored;
}
