/*
 * Declares a table of keys and values; numbers are stored as text.
 */
import { type Row, table } from '@/lib/database/table';

import { TableName } from './tables';

export const SyncControlSchema = table(TableName.SYNC_CONTROL, {
  key: 'string',
  value: 'string',
});
export type SyncControlModel = Row<typeof SyncControlSchema>;
