/*
 * Declares the table of ignored glucose spans; the times and the health log id may be null.
 */
import { type Row, table } from '@/lib/database/table';

import { TableName } from './tables';

export const IgnoredGlucoseSchema = table(TableName.IGNORED_GLUCOSE, {
  type: 'string',
  start_time: 'number?',
  end_time: 'number?',
  child_of_health_log_id: 'string?',
});
export type IgnoredGlucoseModel = Row<typeof IgnoredGlucoseSchema>;
