/*
 * Gives components the program suggestions for a summary, a category or a single result. The three
 * exported hooks share useProgramSuggestions, which joins the given results with the active
 * program and the member's results of all visits, then leaves the choice to getProgramSuggestions.
 */
import { useMemo } from 'react';

import { useActiveProgram } from '@/data/programs/useActiveProgram';

import type { EnrichedBiomarkerResult } from './labRecords';
import { describeProgramSuggestions, getProgramSuggestions } from './programSuggestions';
import { useGetResultsForUser } from './useGetResultsForUser';

/**
 * One shared empty list: a new one at each render would make the memo below run every time.
 */
const NONE: EnrichedBiomarkerResult[] = [];

function useProgramSuggestions(results: readonly EnrichedBiomarkerResult[] = NONE) {
  const programType = useActiveProgram().data?.programType;
  // Called without a visit, as a suggestion counts only if its result is the newest over all
  // visits.
  const { data: all = NONE } = useGetResultsForUser();
  return useMemo(() => getProgramSuggestions(results, all, programType), [results, all, programType]);
}

/** The one program that matters most for a set of results. */
export function usePriorityProgramSuggestion(results?: readonly EnrichedBiomarkerResult[]) {
  const suggestions = useProgramSuggestions(results);
  // The list is ordered by priority, so the first entry decides. A member enrolled only in the
  // second program still gets the first one suggested.
  const suggestion = suggestions[0] ?? null;
  return {
    suggestion,
    /** The member already follows what would be suggested first. */
    shouldSuppressSummaryLevelSuggestions: !!suggestion?.isEnrolled,
    hasAvailable: suggestions.some(({ isEnrolled }) => !isEnrolled),
  };
}

export function useCategoryProgramSuggestions(results: readonly EnrichedBiomarkerResult[]) {
  const suggestions = useProgramSuggestions(results);
  return { hasAny: suggestions.length > 0, suggestionText: describeProgramSuggestions(suggestions) };
}

export function useShouldShowProgramSuggestion(result: EnrichedBiomarkerResult) {
  // The array is memoised because it is a dependency of the inner memo.
  const [suggestion = null] = useProgramSuggestions(useMemo(() => [result], [result]));
  // shouldShow is true for an enrolled member as well; isAlreadyEnrolled tells the two cases
  // apart.
  return { shouldShow: !!suggestion, suggestion, isAlreadyEnrolled: !!suggestion?.isEnrolled };
}
