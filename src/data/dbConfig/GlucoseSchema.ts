/*
 * Declares the glucose table through the shared `readingsTable` and derives its row type.
 */
import type { Row } from '@/lib/database/table';

import { readingsTable } from './readingsTable';
import { TableName } from './tables';

export const GlucoseSchema = readingsTable(TableName.GLUCOSE);
export type GlucoseModel = Row<typeof GlucoseSchema>;
