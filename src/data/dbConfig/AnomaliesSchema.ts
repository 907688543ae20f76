/*
 * Declares the anomalies table, in which the type is required and both times may be null.
 */
import { type Row, table } from '@/lib/database/table';

import { TableName } from './tables';

export const AnomaliesSchema = table(TableName.ANOMALIES, {
  type: 'string',
  start_time: 'number?',
  end_time: 'number?',
});
export type AnomaliesModel = Row<typeof AnomaliesSchema>;
