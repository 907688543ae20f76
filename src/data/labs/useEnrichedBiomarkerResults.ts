import { useMemo } from 'react';

import { biometricIsInRange, enrichBiomarkerResults, haveSameUnit } from './enrichBiomarkerResults';
import type { BiomarkerDefinitions, BiomarkerResult, EnrichedBiomarkerResult } from './labRecords';

interface BiomarkerHistory {
  /** Newest first. */
  enrichedResults: EnrichedBiomarkerResult[];
  /** The newest with a number, if any has one. */
  latestBiomarkerResult?: EnrichedBiomarkerResult;
  hasAnyNumericData: boolean;
}

/**
 * Labs change their ranges. All results in the unit of the newest one are held against its range, so that they can be
 * compared; any other keeps its own.
 */
export function getBiomarkerHistory(
  results?: readonly BiomarkerResult[],
  definitions?: BiomarkerDefinitions,
): BiomarkerHistory {
  const sorted = enrichBiomarkerResults(results ?? [], definitions ?? {}).sort(
    (one, other) => Date.parse(other.timestamp) - Date.parse(one.timestamp),
  );
  const [newest] = sorted;
  const { labLowerBound = null, labUpperBound = null } = newest ?? {};
  const hasRange = labLowerBound !== null || labUpperBound !== null;
  const enrichedResults = sorted.map((result) => {
    if (!newest || result === newest || !hasRange || !haveSameUnit(result, newest)) return result;
    const ranged = { ...result, labLowerBound, labUpperBound };
    return { ...ranged, isInRange: biometricIsInRange(ranged) };
  });
  const latestNumeric = enrichedResults.find(({ hasNumericValue }) => hasNumericValue);
  return {
    enrichedResults,
    latestBiomarkerResult: latestNumeric ?? enrichedResults[0],
    hasAnyNumericData: !!latestNumeric,
  };
}

export const useEnrichedBiomarkerResults = (
  results?: readonly BiomarkerResult[],
  definitions?: BiomarkerDefinitions,
) => useMemo(() => getBiomarkerHistory(results, definitions), [results, definitions]);
