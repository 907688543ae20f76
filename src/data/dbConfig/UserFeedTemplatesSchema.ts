/*
 * Declares the table of feed templates. Both `db_id` and `pub_id` may be null, while state,
 * identifier and content are required.
 */
import { type Row, table } from '@/lib/database/table';

import { TableName } from './tables';

export const UserFeedTemplatesSchema = table(
  TableName.USER_FEED_TEMPLATE,
  {
    db_id: 'number?',
    pub_id: 'string?',
    state: 'string',
    identifier: 'string',
    content_template: 'string',
  },
  [['state']],
);
export type UserFeedTemplatesModel = Row<typeof UserFeedTemplatesSchema>;
