import { createMemberMap } from '@/lib/memberStore';

const numbers = createMemberMap<string, number>('endedPushes');
let count = 0;

/**
 * Tells whether a row has been sent since a pull was asked for. That pull's answer can hold the row as it was
 * before, and would bring back an old title or a deleted meal.
 */
export const endedPushes = {
  count: () => count,
  add: (rowId: string) => void numbers.set(rowId, ++count),
  includesSince: (countBefore: number, rowId: string) => (numbers.get(rowId) ?? 0) > countBefore,
};
