import { HeartRateSchema } from '@/data/dbConfig/HeartRateSchema';
import { HealthMetricType } from '@/data/gql/enums';
import { maybeSyncReadings } from '@/data/health/maybeSyncReadings';

/** Pulls every day of the range at each call, today too. */
export const maybeSyncHeartRate = (fromDate: Date, toDate: Date) =>
  maybeSyncReadings({
    datasetType: 'heart_rate',
    table: HeartRateSchema,
    type: HealthMetricType.HeartRate,
    fromDate,
    toDate,
    forceSync: true,
  });
