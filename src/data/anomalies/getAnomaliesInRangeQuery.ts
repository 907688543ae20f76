import { AnomaliesSchema } from '@/data/dbConfig/AnomaliesSchema';
import { database } from '@/data/dbConfig/database';
import { between } from '@/lib/database/match';

/** The anomalies that begin in the range, oldest first. Both ends belong to it. */
export const getAnomaliesInRangeQuery = (from: number, to: number) =>
  database
    .query(AnomaliesSchema)
    .where({ startTime: between(from, to) })
    .sortBy('startTime');
