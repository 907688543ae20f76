import { database } from '@/data/dbConfig/database';
import { SyncedDaysSchema } from '@/data/dbConfig/SyncedDaysSchema';
import { between } from '@/lib/database/match';
import { insert, remove } from '@/lib/database/operations';
import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';

/** The datasets that are pulled day by day. */
export type SyncedDaysDataset =
  | 'glucose'
  | 'steps'
  | 'heart_rate'
  | 'glucose_states'
  | 'anomalies'
  | 'ignored_glucose'
  | 'daily_data';

let timesForgotten = 0;

/** How often synced days were forgotten. A pull that began before may lack what has changed, so its days do not count. */
export const countTimesForgotten = (): number => timesForgotten;
export function noteForgottenDays(): void {
  timesForgotten++;
}

/** The day is written "yyyy-MM-dd". */
export const isDaySyncedForDataset = async (dataset: SyncedDaysDataset, day: string): Promise<boolean> =>
  (await database.query(SyncedDaysSchema).where({ dataset, day }).count()) > 0;

export async function getNewestSyncedDay(dataset: SyncedDaysDataset): Promise<string | undefined> {
  const [newest] = await database
    .query(SyncedDaysSchema)
    .where({ dataset })
    .sortBy('day', 'desc')
    .take(1)
    .fetch();
  return newest?.day;
}

/**
 * Remembers that the day need not be pulled again. Until a day is over it can still change, so it is left out.
 * A pull that began before the day was over must not get here. For `resetsBefore` see `Database.write`.
 */
export async function markDayAsSyncedForDataset(
  dataset: SyncedDaysDataset,
  day: string,
  resetsBefore?: number,
): Promise<void> {
  if (day >= getTodaysDateFormatted()) return;
  await database.write(async (writer) => {
    if (!(await isDaySyncedForDataset(dataset, day)))
      await writer.batch([insert(SyncedDaysSchema, { dataset, day })]);
  }, resetsBefore);
}

/** Lets the days from the first to the last be pulled again by whoever wants them. For `resetsBefore` see `Database.write`. */
export function forgetSyncedDays(
  dataset: SyncedDaysDataset,
  [first, last]: readonly [string, string],
  resetsBefore?: number,
): Promise<void> {
  noteForgottenDays();
  return database.write(async (writer) => {
    const days = await database
      .query(SyncedDaysSchema)
      .where({ dataset, day: between(first, last) })
      .fetch();
    await writer.batch(days.map((day) => remove(SyncedDaysSchema, day)));
  }, resetsBefore);
}
