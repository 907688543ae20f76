import type { LogsModel } from '@/data/dbConfig/LogsSchema';
import { databaseEntriesToUIEntries } from '@/data/entries/databaseEntryToUiEntry';
import type { UiEntry } from '@/data/entries/UiEntry';
import { formatDate } from '@/lib/dateHelper/formatDate';
import { MINUTE_MS } from '@/lib/dateHelper/units';

import { deoverlapSleepLogs } from './deoverlapSleepLogs';
import { getSleepLogWithCorrectIdAndTimestamps } from './wakeEntry';

/** One night. */
export interface SleepDataParams {
  id: string;
  /** The day on which the member got up. */
  date: string;
  note?: string;
  wentToBedAt: number;
  fellAsleepAt: number | null;
  wokeUpAt: number | null;
  outOfBedAt: number;
  totalMinutesAsleep: number;
  /** Nobody has measured how much of the time in bed was slept: all of it counts as asleep. */
  isSleepUnmeasured?: boolean;
}

export function getSleepDataFromEntry(entry: UiEntry | null | undefined): SleepDataParams | null {
  if (entry?.type !== 'SLEEP') return null;
  const { id, timestamp: wentToBedAt, endTimestamp, note } = getSleepLogWithCorrectIdAndTimestamps(entry);
  if (!wentToBedAt || !endTimestamp) return null;
  const details = entry.payload?.sleepMetadata;
  return {
    id,
    date: formatDate(endTimestamp),
    note,
    wentToBedAt,
    fellAsleepAt: details?.fellAsleepAt ?? null,
    wokeUpAt: details?.wokeUpAt ?? null,
    outOfBedAt: endTimestamp,
    totalMinutesAsleep: details?.asleepDuration ?? Math.trunc((endTimestamp - wentToBedAt) / MINUTE_MS),
    isSleepUnmeasured: typeof details?.asleepDuration !== 'number',
  };
}

/** The nights that end in the range, as entries; the logs come newest first. */
export const getSleepEntriesFromDatabaseLogs = (
  logs: readonly LogsModel[] | null | undefined,
  from: number,
  to: number,
): UiEntry[] => databaseEntriesToUIEntries(deoverlapSleepLogs(logs ?? [], from, to));

export const getAllSleepDataParamsFromDatabaseLogs = (
  logs: readonly LogsModel[],
  from: number,
  to: number,
): SleepDataParams[] =>
  getSleepEntriesFromDatabaseLogs(logs, from, to).flatMap((entry) => getSleepDataFromEntry(entry) ?? []);
