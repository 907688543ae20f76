import { GlucoseSchema } from '@/data/dbConfig/GlucoseSchema';
import { HealthMetricType } from '@/data/gql/enums';
import { maybeSyncReadings } from '@/data/health/maybeSyncReadings';

/** With `replace` a day whose readings have other times than the backend's is stored anew. */
export const maybeSyncGlucose = (fromDate: Date, toDate: Date, replace = false, forceSync = false) =>
  maybeSyncReadings({
    datasetType: 'glucose',
    table: GlucoseSchema,
    type: HealthMetricType.Glucose,
    fromDate,
    toDate,
    replace,
    forceSync,
  });
