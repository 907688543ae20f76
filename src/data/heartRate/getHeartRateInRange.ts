import { database } from '@/data/dbConfig/database';
import { type HeartRateModel, HeartRateSchema } from '@/data/dbConfig/HeartRateSchema';
import { between } from '@/lib/database/match';

/** Oldest first. Both ends belong to the range. */
export const getHeartRateInRange = (from: number, to: number): Promise<HeartRateModel[]> =>
  database
    .query(HeartRateSchema)
    .where({ timestamp: between(from, to) })
    .sortBy('timestamp')
    .fetch();
