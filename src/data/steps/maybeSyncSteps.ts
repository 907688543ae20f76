/*
 * Binds the shared sync of health readings to steps: table, dataset and metric type are fixed
 * here, while callers choose range and force.
 */
import { StepsSchema } from '@/data/dbConfig/StepsSchema';
import { HealthMetricType } from '@/data/gql/enums';
import { maybeSyncReadings } from '@/data/health/maybeSyncReadings';

export const maybeSyncSteps = (fromDate: Date, toDate: Date, forceSync = false) =>
  maybeSyncReadings({
    datasetType: 'steps',
    table: StepsSchema,
    type: HealthMetricType.Steps,
    fromDate,
    toDate,
    forceSync,
  });
