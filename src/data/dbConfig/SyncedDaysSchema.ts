/*
 * Declares the table that pairs a day with a dataset, both strings.
 */
import { type Row, table } from '@/lib/database/table';

import { TableName } from './tables';

export const SyncedDaysSchema = table(TableName.SYNCED_DAYS, {
  day: 'string',
  dataset: 'string',
});
export type SyncedDaysModel = Row<typeof SyncedDaysSchema>;
