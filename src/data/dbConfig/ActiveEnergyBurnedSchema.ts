/*
 * Declares the active energy table through `readingsTable`, as the other readings do, and derives
 * its row type.
 */
import type { Row } from '@/lib/database/table';

import { readingsTable } from './readingsTable';
import { TableName } from './tables';

export const ActiveEnergyBurnedSchema = readingsTable(TableName.ACTIVE_ENERGY_BURNED);
export type ActiveEnergyBurnedModel = Row<typeof ActiveEnergyBurnedSchema>;
