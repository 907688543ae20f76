/*
 * Declares the table that pairs an image key with a local URL.
 */
import { type Row, table } from '@/lib/database/table';

import { TableName } from './tables';

export const ImagesSchema = table(TableName.IMAGES, {
  image_key: 'string',
  local_url: 'string',
});
export type ImagesModel = Row<typeof ImagesSchema>;
