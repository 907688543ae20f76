/*
 * Turns a flat list of results into titled sections, one for each wanted category that still has
 * something to show. The search runs before the status filter, because the total in a section's
 * header counts what the search found whatever its status.
 */
import { filterEnrichedBiomarkers } from '@/data/labs/filterEnrichedBiomarkers';
import type {
  BiomarkerCategory,
  BiomarkerStatusFilter,
  EnrichedBiomarkerResult,
} from '@/data/labs/labRecords';

import { ALL_CATEGORIES } from './useBiomarkersListState';

export interface BiomarkerSection {
  key: string;
  /** Without one the section has no header. */
  title: string;
  data: EnrichedBiomarkerResult[];
  categoryDescription?: string;
  /** How many results of the category match the search, whatever their status. */
  totalCount: number;
}

interface Filters {
  activeFilter: BiomarkerStatusFilter;
  searchQuery: string;
  selectedCategory: string;
}

/** The results by category; one of two categories stands in both. */
export function getBiomarkerSections(
  results: readonly EnrichedBiomarkerResult[],
  categories: readonly BiomarkerCategory[],
  { activeFilter, searchQuery, selectedCategory }: Filters,
): BiomarkerSection[] {
  const found = filterEnrichedBiomarkers(results, { searchQuery });
  const shown = filterEnrichedBiomarkers(found, { statusFilter: activeFilter });
  const isOneOf = ({ key }: BiomarkerCategory) =>
    selectedCategory === ALL_CATEGORIES || key === selectedCategory;
  const wanted = categories.filter(isOneOf);
  // No category matches while the categories are not there yet, or when the chosen key is not
  // among them. The first case gives no sections at all; the second gives one section without a
  // header, holding the shown results of every category.
  if (wanted.length === 0) {
    const section = { key: ALL_CATEGORIES, title: '', data: shown, totalCount: found.length };
    return categories.length > 0 && shown.length > 0 ? [section] : [];
  }
  // Categories emptied by the filters are dropped. Since filter and map make new arrays, the sort
  // leaves the caller's categories in their order.
  return wanted
    .map(({ key, name: title, description }) => {
      const belongs = ({ definition }: EnrichedBiomarkerResult) => definition.categories.includes(key);
      return {
        key,
        title,
        data: shown.filter(belongs),
        categoryDescription: description,
        totalCount: found.filter(belongs).length,
      };
    })
    .filter(({ data }) => data.length > 0)
    .sort((one, other) => one.title.localeCompare(other.title));
}
