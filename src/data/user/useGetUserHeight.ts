import { useUserHeightQuery } from './useUserHeightQuery';

/** The member's height in inches; null when they have told none, and nothing until that is known. */
export const useGetUserHeight = (): number | null | undefined => useUserHeightQuery().data;
