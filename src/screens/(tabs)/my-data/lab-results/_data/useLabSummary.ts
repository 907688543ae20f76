/*
 * Counts the results by status and groups them under their categories, recomputing when either
 * list changes by reference.
 */
import { useMemo } from 'react';

import { getLabStatusCounts } from '@/data/labs/getLabStatusCounts';
import type { BiomarkerCategory, EnrichedBiomarkerResult } from '@/data/labs/labRecords';

export interface LabSummaryCategory extends Pick<BiomarkerCategory, 'key' | 'name'> {
  /**
   * Holds at least one result, as empty categories are filtered out.
   */
  biomarkers: EnrichedBiomarkerResult[];
}

/** What the screen shows of a set of results. A result can belong to several categories. */
export const useLabSummary = (
  results: readonly EnrichedBiomarkerResult[] = [],
  categories: readonly BiomarkerCategory[] = [],
) =>
  useMemo(() => {
    // Counted over the plain results, so one that sits in two categories still counts once in the
    // totals.
    const { totalCount, inRangeCount, outOfRangeCount, noRangeCount } = getLabStatusCounts(results);
    return {
      totalBiomarkers: totalCount,
      inRangeCount,
      outOfRangeCount,
      noRangeCount,
      categories: categories
        .map(({ key, name }): LabSummaryCategory => ({
          key,
          name,
          biomarkers: results.filter(({ definition }) => definition.categories.includes(key)),
        }))
        .filter(({ biomarkers }) => biomarkers.length > 0),
    };
  }, [results, categories]);
