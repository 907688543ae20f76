/** By day, or what was logged most often first. */
export type RecentTabSortMode = 'date' | 'frequency';
