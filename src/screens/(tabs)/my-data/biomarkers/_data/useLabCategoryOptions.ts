/*
 * Builds the options of the category menu. The entry for all comes first even while categories or
 * results are still missing, and EmptyState relies on that place.
 */
import { useMemo } from 'react';

import type { BiomarkerCategory } from '@/data/labs/labRecords';
import { useLabsResultsForUser } from '@/data/labs/useLabsResultsForUser';

import { ALL_CATEGORIES } from './useBiomarkersListState';

/** The categories in which the member has a result of any visit. */
export function useLabCategoryOptions(categories?: readonly BiomarkerCategory[]) {
  const { data: results } = useLabsResultsForUser();
  return useMemo(() => {
    // The results are read without a visit, so the menu stays the same when another visit is
    // chosen. Until they arrive the set is empty and no category passes the filter.
    const present = new Set(results?.flatMap(({ definition }) => definition.categories));
    return [
      { label: 'All Categories', value: ALL_CATEGORIES },
      ...(categories ?? [])
        .filter(({ key }) => present.has(key))
        .map(({ name, key }) => ({ label: name, value: key })),
    ];
  }, [categories, results]);
}
