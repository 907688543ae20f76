import { database } from '@/data/dbConfig/database';
import { IgnoredGlucoseSchema } from '@/data/dbConfig/IgnoredGlucoseSchema';
import { between } from '@/lib/database/match';

/** The ignored stretches that begin in the range. Both ends belong to it. */
export const getIgnoredGlucoseInRangeQuery = (from: number, to: number, order: 'asc' | 'desc' = 'asc') =>
  database
    .query(IgnoredGlucoseSchema)
    .where({ startTime: between(from, to) })
    .sortBy('startTime', order);
