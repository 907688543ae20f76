/**
 * Null stands for an empty list, at either end.
 */
export const getFirstOrNull = <T>(list: readonly T[]): T | null => list[0] ?? null;

export const getLastOrNull = <T>(list: readonly T[]): T | null => list.at(-1) ?? null;
