import { HeartRateSchema } from '@/data/dbConfig/HeartRateSchema';
import { newestReading, readingsInRange } from '@/data/health/readingQueries';

export const getHeartRateInRange = (from: number, to: number) =>
  readingsInRange(HeartRateSchema, from, to).fetch();

export const getMostRecentHeartRateByTimestamp = () => newestReading(HeartRateSchema);
