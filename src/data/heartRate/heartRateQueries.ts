/*
 * Binds the shared reading queries to the heart rate table, for a time range and for the newest
 * reading.
 */
import { HeartRateSchema } from '@/data/dbConfig/HeartRateSchema';
import { newestReading, readingsInRange } from '@/data/health/readingQueries';

export const getHeartRateInRangeQuery = (from: number, to: number) =>
  readingsInRange(HeartRateSchema, from, to);

export const getMostRecentHeartRateByTimestamp = () => newestReading(HeartRateSchema);
