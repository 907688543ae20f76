/*
 * Builds the glucose queries that the hooks observe: by time range, newest of given kinds, and
 * newest of all. Calling them only describes the query.
 */
import { database } from '@/data/dbConfig/database';
import { GlucoseSchema } from '@/data/dbConfig/GlucoseSchema';
import { newestReading, readingsInRange } from '@/data/health/readingQueries';
import { oneOf } from '@/lib/database/match';

/** Without kinds, or with none, readings of every kind. */
export function getGlucoseInRangeQuery(from: number, to: number, kinds: readonly string[] = []) {
  const readings = readingsInRange(GlucoseSchema, from, to);
  return kinds.length ? readings.where({ kind: oneOf(kinds) }) : readings;
}

/**
 * The filter on kind is applied even for an empty list, unlike in the range query.
 */
export const getMostRecentGlucoseQuery = (kinds: readonly string[]) =>
  database
    .query(GlucoseSchema)
    .where({ kind: oneOf<string | null>(kinds) })
    .sortBy('timestamp', 'desc')
    .take(1);

export const getMostRecentGlucoseByTimestamp = () => newestReading(GlucoseSchema);
