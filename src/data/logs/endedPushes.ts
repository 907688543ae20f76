import { database } from '@/data/dbConfig/database';
import { createMemberMap } from '@/lib/memberStore';

const numbers = createMemberMap<string, number>('endedPushes');
let count = 0;

/**
 * Tells whether a change of a row has been accepted since a request began. The answer to that one can hold the row as it
 * was before, and would bring back an old title or a deleted meal; or the backend has done the two in another order.
 */
export const endedPushes = {
  add: (rowId: string) => void numbers.set(rowId, ++count),
  includesSince: ({ pushes }: RequestStart, rowId: string) => (numbers.get(rowId) ?? 0) > pushes,
};

/** What a request must remember from before it: for `resets` see `Database.write`. */
export const beginRequest = () => ({ resets: database.resets, pushes: count });
export type RequestStart = ReturnType<typeof beginRequest>;
