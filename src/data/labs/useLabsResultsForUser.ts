import { useMemo } from 'react';

import { enrichBiomarkerResults } from './enrichBiomarkerResults';
import { filterEnrichedBiomarkers } from './filterEnrichedBiomarkers';
import { useGetAllBiomarkerDefinitions } from './useGetAllBiomarkerDefinitions';
import { useGetCategoriesWithBiomarkerKeysForUser } from './useGetCategoriesWithBiomarkerKeysForUser';
import { useGetResultsForUser } from './useGetResultsForUser';

/**
 * The member's results with what the catalogue knows of them, of all visits and categories unless one is given.
 * They follow their sources, so that new results show as soon as they have arrived.
 */
export function useLabsResultsForUser(categoryKey?: string, visitId?: string) {
  const results = useGetResultsForUser(visitId);
  const definitions = useGetAllBiomarkerDefinitions();
  const { data: categories } = useGetCategoriesWithBiomarkerKeysForUser();

  const data = useMemo(() => {
    if (!results.data || !definitions.data) return undefined;
    const enriched = enrichBiomarkerResults(results.data, definitions.data);
    const category = categories?.find(({ key }) => key === categoryKey);
    return category
      ? filterEnrichedBiomarkers(enriched, { categoryKey, categoryBiomarkerKeys: category.biomarkerKeys })
      : enriched;
  }, [results.data, definitions.data, categories, categoryKey]);

  return {
    data,
    isLoading: results.isLoading || definitions.isLoading,
    isError: !data && (results.isError || definitions.isError),
    refetch: () => Promise.all([results.refetch(), definitions.refetch()]),
  };
}
