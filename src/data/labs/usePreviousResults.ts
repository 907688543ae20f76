/*
 * Finds for each numeric result the one before it of the same biomarker, so that a change can be
 * shown. getPreviousResults does this in one pass over the results of all visits, and the hook
 * feeds it from the results and definitions queries.
 */
import { useMemo } from 'react';

import { enrichBiomarkerResults } from './enrichBiomarkerResults';
import type { BiomarkerDefinitions, BiomarkerResult, EnrichedBiomarkerResult } from './labRecords';
import { useGetAllBiomarkerDefinitions } from './useGetAllBiomarkerDefinitions';
import { useGetResultsForUser } from './useGetResultsForUser';

export type PreviousResults = ReadonlyMap<string, EnrichedBiomarkerResult>;

/** For each result with a number, by its id, the last number of the same biomarker before it. */
export function getPreviousResults(
  results: readonly BiomarkerResult[] = [],
  definitions: BiomarkerDefinitions = {},
): PreviousResults {
  const previous = new Map<string, EnrichedBiomarkerResult>();
  const latest = new Map<string, EnrichedBiomarkerResult>();
  // The pass below relies on this order. filter has made a new array, so sorting in place leaves
  // the enriched list as it was.
  const oldestFirst = enrichBiomarkerResults(results, definitions)
    .filter(({ hasNumericValue }) => hasNumericValue)
    .sort((one, other) => Date.parse(one.timestamp) - Date.parse(other.timestamp));
  for (const result of oldestFirst) {
    // Read before it is overwritten, or a result would become its own predecessor. For values 5, 6
    // and 7 of one type, 6 maps to 5 and 7 to 6, while 5 gets no entry.
    const before = latest.get(result.type);
    if (before) previous.set(result.id, before);
    latest.set(result.type, result);
  }
  return previous;
}

/** What each result can be compared with. */
export function usePreviousResults(): PreviousResults {
  const { data: results } = useGetResultsForUser();
  const { data: definitions } = useGetAllBiomarkerDefinitions();
  return useMemo(() => getPreviousResults(results, definitions), [results, definitions]);
}
