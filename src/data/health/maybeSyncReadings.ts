import { database } from '@/data/dbConfig/database';
import type { HealthMetricType } from '@/data/gql/enums';
import { maybeSyncData } from '@/data/sync/maybeSyncData';
import type { SyncedDaysDataset } from '@/data/syncControl/syncedDays';

import type { ReadingsTable } from './readingQueries';
import { storeReadings } from './storeReadings';
import { syncMetricsQuery } from './syncMetricsQuery';

interface Options {
  datasetType: SyncedDaysDataset;
  table: ReadingsTable;
  type: HealthMetricType;
  fromDate: Date;
  toDate: Date;
  forceSync?: boolean;
  /** Stores a day anew when the backend's times for it differ from the stored ones. */
  replace?: boolean;
}

/** Pulls the days of the range into a table of readings. */
export const maybeSyncReadings = ({ table, type, replace = false, ...days }: Options) =>
  maybeSyncData({
    ...days,
    async syncFunction(from, to) {
      const resetsBefore = database.resets;
      const metrics = await syncMetricsQuery(type, from, to);
      await storeReadings(table, metrics, { resetsBefore, replaceIn: replace ? [from, to] : undefined });
    },
  });
