/*
 * Declares the steps table through `readingsTable` and derives its row type.
 */
import type { Row } from '@/lib/database/table';

import { readingsTable } from './readingsTable';
import { TableName } from './tables';

export const StepsSchema = readingsTable(TableName.STEPS);
export type StepsModel = Row<typeof StepsSchema>;
