/*
 * Declares the heart rate table, with its columns left to the shared `readingsTable`.
 */
import type { Row } from '@/lib/database/table';

import { readingsTable } from './readingsTable';
import { TableName } from './tables';

export const HeartRateSchema = readingsTable(TableName.HEART_RATE);
export type HeartRateModel = Row<typeof HeartRateSchema>;
