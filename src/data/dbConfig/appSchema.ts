/*
 * Gathers the table definitions, the migrations and the schema version into the one object with
 * which the database is opened. The tables describe the current state, and the migrations lead an
 * older database to it, so a new column needs both.
 */
import type { Schema } from '@/lib/database/migrations';

import { ActiveEnergyBurnedSchema } from './ActiveEnergyBurnedSchema';
import { AnomaliesSchema } from './AnomaliesSchema';
import { BasalEnergyBurnedSchema } from './BasalEnergyBurnedSchema';
import { DayStatsSchema } from './DayStatsSchema';
import { GlucoseSchema } from './GlucoseSchema';
import { GlucoseStatesSchema } from './GlucoseStatesSchema';
import { HeartRateSchema } from './HeartRateSchema';
import { IgnoredGlucoseSchema } from './IgnoredGlucoseSchema';
import { ImagesSchema } from './ImagesSchema';
import { InsightsSchema } from './InsightsSchema';
import { LogsSchema } from './LogsSchema';
import { migrations2023 } from './migrations/migrations2023';
import { migrations2024 } from './migrations/migrations2024';
import { migrations2025 } from './migrations/migrations2025';
import { StepsSchema } from './StepsSchema';
import { SyncControlSchema } from './SyncControlSchema';
import { SyncedDaysSchema } from './SyncedDaysSchema';
import { SCHEMA_VERSION } from './tables';
import { UserFeedTemplatesSchema } from './UserFeedTemplatesSchema';
import { ZonesSchema } from './ZonesSchema';

/**
 * A table missing from this list is not part of the schema. The test of a new database also counts
 * the entries.
 */
export const schemas = [
  GlucoseSchema,
  SyncControlSchema,
  SyncedDaysSchema,
  DayStatsSchema,
  ZonesSchema,
  LogsSchema,
  UserFeedTemplatesSchema,
  ImagesSchema,
  AnomaliesSchema,
  GlucoseStatesSchema,
  StepsSchema,
  HeartRateSchema,
  IgnoredGlucoseSchema,
  InsightsSchema,
  ActiveEnergyBurnedSchema,
  BasalEnergyBurnedSchema,
];

/**
 * The keys keep the order in which they were written, so the years must be spread from oldest to
 * newest. A name used twice would replace the earlier migration.
 */
const migrations = Object.values({ ...migrations2023, ...migrations2024, ...migrations2025 });

export const appSchema: Schema = { version: SCHEMA_VERSION, tables: schemas, migrations };
