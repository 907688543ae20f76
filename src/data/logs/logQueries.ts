import { database } from '@/data/dbConfig/database';
import { LogsSchema } from '@/data/dbConfig/LogsSchema';
import { between, oneOf } from '@/lib/database/match';

const logs = database.query(LogsSchema);

/**
 * The log in any state, by its id or by the "temp-" id that it had before the backend gave it one: its row
 * keeps that as its own id. So a screen that was opened with the old id still finds its log.
 */
export const getLogByPubIdQuery = (pubId: string) => logs.whereAny({ pubId }, { id: pubId }).take(1);

/** Active logs of the types, newest first. Both ends belong to the range. */
export const findEntriesByTypesAndRangeQuery = (types: readonly string[], from: number, to: number) =>
  logs
    .where({ state: 'active', type: oneOf(types), timestamp: between(from, to) })
    .sortBy('timestamp', 'desc');
