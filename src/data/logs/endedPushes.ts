import { database } from '@/data/dbConfig/database';
import { createMemberMap } from '@/lib/memberStore';

let count = 0;

function createRecord(name: string) {
  const numbers = createMemberMap<string, number>(name);
  return {
    add: (rowId: string) => void numbers.set(rowId, ++count),
    includesSince: ({ pushes }: RequestStart, rowId: string) => (numbers.get(rowId) ?? 0) > pushes,
  };
}

/**
 * Tells whether a change of a row has been accepted since a request began. The answer to that one can hold the row as it
 * was before, and would bring back an old title or a deleted meal; or the backend has done the two in another order.
 */
export const endedPushes = createRecord('endedPushes');

/** Tells the same of a save of a meal's editor whose answer has not come, but which a pull has found. */
export const foundSaves = createRecord('foundSaves');

/** What a request must remember from before it: for `resets` see `Database.write`. */
export const beginRequest = () => ({ resets: database.resets, pushes: count });
export type RequestStart = ReturnType<typeof beginRequest>;
