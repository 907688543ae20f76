/*
 * Declares the basal energy table, built by the same helper as active energy.
 */
import type { Row } from '@/lib/database/table';

import { readingsTable } from './readingsTable';
import { TableName } from './tables';

export const BasalEnergyBurnedSchema = readingsTable(TableName.BASAL_ENERGY_BURNED);
export type BasalEnergyBurnedModel = Row<typeof BasalEnergyBurnedSchema>;
