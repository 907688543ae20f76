/*
 * Counts results by range status. Those with an undefined `isInRange` are the remainder: of 10
 * results with 6 in and 1 out, 3 have no range.
 */
import type { EnrichedBiomarkerResult } from './labRecords';

export function getLabStatusCounts(results: readonly EnrichedBiomarkerResult[]) {
  const inRangeCount = results.filter(({ isInRange }) => isInRange === true).length;
  const outOfRangeCount = results.filter(({ isInRange }) => isInRange === false).length;
  const markersWithRangesCount = inRangeCount + outOfRangeCount;
  return {
    totalCount: results.length,
    inRangeCount,
    outOfRangeCount,
    noRangeCount: results.length - markersWithRangesCount,
    markersWithRangesCount,
  };
}
