/*
 * Reads flags from the sync control table and turns their stored JSON text into booleans or
 * numbers. The parsers are separate from the queries, so they also work on rows that a caller has
 * already fetched. No unreadable value throws: it becomes false or 0.
 */
import { database } from '@/data/dbConfig/database';
import { type SyncControlModel, SyncControlSchema } from '@/data/dbConfig/SyncControlSchema';

import { type SyncControlFlag, SyncControlFlags } from './SyncControlFlags';

type Rows = readonly Pick<SyncControlModel, 'value'>[];

/** The flag's text. It is stored as JSON, so with quotation marks. */
function textOf([row]: Rows): string {
  try {
    // `String` makes the JSON values true and "true" read alike, and likewise 5 and "5".
    return row ? String(JSON.parse(row.value)) : '';
  } catch {
    return '';
  }
}

export const parseSyncControlBooleanFlagFromQueryResult = (rows: Rows): boolean => textOf(rows) === 'true';

/** 0 for a flag that is missing or is no number. */
export const parseSyncControlNumericFlagFromQueryResult = (rows: Rows): number =>
  parseInt(textOf(rows), 10) || 0;

/**
 * A key without a row gives an empty list, which `textOf` turns into an empty text.
 */
const rowsOf = (key: SyncControlFlag) => database.query(SyncControlSchema).where({ key }).fetch();

export const getSyncControlFlagAsBoolean = async (key: SyncControlFlag): Promise<boolean> =>
  parseSyncControlBooleanFlagFromQueryResult(await rowsOf(key));

export const getSyncControlFlagAsNumber = async (key: SyncControlFlag): Promise<number> =>
  parseSyncControlNumericFlagFromQueryResult(await rowsOf(key));

export const getDatabaseIsSyncing = () => getSyncControlFlagAsBoolean(SyncControlFlags.DATABASE_IS_SYNCING);
