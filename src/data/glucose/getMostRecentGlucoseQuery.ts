/*
 * Builds a live-capable query for the single newest glucose row of the given kinds, sorted newest
 * first.
 */
import { database } from '@/data/dbConfig/database';
import { GlucoseSchema } from '@/data/dbConfig/GlucoseSchema';
import { oneOf } from '@/lib/database/match';

export const getMostRecentGlucoseQuery = (kinds: readonly string[]) =>
  database
    .query(GlucoseSchema)
    .where({ kind: oneOf<string | null>(kinds) })
    .sortBy('timestamp', 'desc')
    .take(1);
