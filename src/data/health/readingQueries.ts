/*
 * Builds queries by timestamp for whichever readings table is passed in. readingsInRange returns a
 * query that the caller still has to run, while newestReading fetches at once.
 */
import { database } from '@/data/dbConfig/database';
import type { readingsTable } from '@/data/dbConfig/readingsTable';
import { between } from '@/lib/database/match';
import { getFirstOrNull } from '@/lib/getFirstOrNull';

export type ReadingsTable = ReturnType<typeof readingsTable>;

/** Oldest first. Both ends belong to the range. */
export const readingsInRange = (table: ReadingsTable, from: number, to: number) =>
  database
    .query(table)
    .where({ timestamp: between(from, to) })
    .sortBy('timestamp');

/**
 * Sorted newest first before take(1), so that one row is fetched and not the whole table.
 */
export const newestReading = async (table: ReadingsTable) =>
  getFirstOrNull(await database.query(table).sortBy('timestamp', 'desc').take(1).fetch());
