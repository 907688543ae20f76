import { database } from '@/data/dbConfig/database';
import { GlucoseStatesSchema } from '@/data/dbConfig/GlucoseStatesSchema';
import { between } from '@/lib/database/match';

/** The states that begin in the range, oldest first. Both ends belong to it. */
export const getGlucoseStatesInRangeQuery = (from: number, to: number) =>
  database
    .query(GlucoseStatesSchema)
    .where({ startTime: between(from, to) })
    .sortBy('startTime');
