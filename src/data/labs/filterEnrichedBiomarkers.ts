/*
 * Narrows results by category, name and range status; a result must pass all three.
 */
import type { BiomarkerStatusFilter, EnrichedBiomarkerResult } from './labRecords';

interface Filters {
  categoryKey?: string;
  categoryBiomarkerKeys?: readonly string[];
  searchQuery?: string;
  statusFilter?: BiomarkerStatusFilter;
}

export function filterEnrichedBiomarkers(
  results: readonly EnrichedBiomarkerResult[],
  { categoryKey, categoryBiomarkerKeys, searchQuery = '', statusFilter = 'all' }: Filters,
): EnrichedBiomarkerResult[] {
  const wanted = searchQuery.trim().toLowerCase();
  // The category counts only when its key and its biomarker list are both given. A result without
  // a range has `isInRange` undefined, which equals neither true nor false, so it passes only
  // under 'all'.
  return results.filter(
    ({ type, displayName, isInRange }) =>
      (!categoryKey || !categoryBiomarkerKeys || categoryBiomarkerKeys.includes(type)) &&
      displayName.toLowerCase().includes(wanted) &&
      (statusFilter === 'all' || isInRange === (statusFilter === 'in-range')),
  );
}
