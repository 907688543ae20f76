/*
 * Builds the step queries from the shared reading queries, so both read the same table.
 */
import { StepsSchema } from '@/data/dbConfig/StepsSchema';
import { newestReading, readingsInRange } from '@/data/health/readingQueries';

export const getStepsInRangeQuery = (from: number, to: number) => readingsInRange(StepsSchema, from, to);

export const getMostRecentStepsByTimestamp = () => newestReading(StepsSchema);
