/*
 * Declares the insights table and its row type. Here `client_date` is a string, whereas the day
 * statistics keep a number under the same name.
 */
import { type Row, table } from '@/lib/database/table';

import { TableName } from './tables';

export const InsightsSchema = table(
  TableName.INSIGHTS,
  {
    title: 'string',
    description: 'string',
    type: 'string',
    metadata: 'string?',
    interactions: 'string?',
    log_id: 'string?',
    zone_id: 'string?',
    client_date: 'string',
    deleted_at: 'number?',
  },
  [['type']],
);
export type InsightsModel = Row<typeof InsightsSchema>;
