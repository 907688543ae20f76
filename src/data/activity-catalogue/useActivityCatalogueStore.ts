import { createMemberStore } from '@/lib/memberStore';

import { type ActivityCatalogueSearchParams, DEFAULT_SEARCH_PARAMS } from './activityCatalogueSearchParams';

interface ActivityCatalogueStore {
  searchParams: ActivityCatalogueSearchParams;
  setSearchParams: (changes: Partial<ActivityCatalogueSearchParams>) => void;
  reset: () => void;
}

/** What the catalogue is searched for. Its filters change it from a screen of their own. */
export const useActivityCatalogueStore = createMemberStore<ActivityCatalogueStore>(
  'activityCatalogue',
  (set) => ({
    searchParams: DEFAULT_SEARCH_PARAMS,
    setSearchParams: (changes) =>
      set(({ searchParams }) => ({ searchParams: { ...searchParams, ...changes } })),
    reset: () => set({ searchParams: DEFAULT_SEARCH_PARAMS }),
  }),
);
