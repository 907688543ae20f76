/*
 * Loads the member's lab results and turns them into the counts and the program hint of a summary
 * card. One list feeds both, so they speak of the same results. Presses lead to the summary, or to
 * the biomarkers filtered by range.
 */
import { useNavigation } from '@react-navigation/native';

import { LabResultsSummaryCard } from '@/components/labs/LabResultsSummaryCard';
import { getLabStatusCounts } from '@/data/labs/getLabStatusCounts';
import { useLabsResultsForUser } from '@/data/labs/useLabsResultsForUser';
import { usePriorityProgramSuggestion } from '@/data/labs/useProgramSuggestions';
import { LoadFailure } from '@/design-system/layout/LoadFailure';

/** How the results of all lab visits stand. */
export function LabResultsCard() {
  const navigation = useNavigation();
  // The empty default lets the suggestion hook and the count below run before any results have
  // come.
  const { data = [], isError, isLoading, refetch } = useLabsResultsForUser();
  const { hasAvailable, shouldSuppressSummaryLevelSuggestions } = usePriorityProgramSuggestion(data);
  const { inRangeCount, noRangeCount, outOfRangeCount, totalCount } = getLabStatusCounts(data);
  // Comes before the card, because a failed load leaves the list empty and would otherwise look
  // like a member without results.
  if (isError) return <LoadFailure failure="Your results could not be loaded" isSmall refetch={refetch} />;
  return (
    <LabResultsSummaryCard
      inRangeCount={inRangeCount}
      isEmpty={totalCount === 0}
      isLoading={isLoading}
      noRangeCount={noRangeCount}
      onCardPress={() => navigation.navigate('LabResultsSummary')}
      onInRangePress={() => navigation.navigate('BiomarkersList', { filter: 'in-range' })}
      onOutOfRangePress={() => navigation.navigate('BiomarkersList', { filter: 'out-of-range' })}
      outOfRangeCount={outOfRangeCount}
      programSuggestionText="Program available"
      showChevron
      showProgramSuggestion={hasAvailable && !shouldSuppressSummaryLevelSuggestions}
      totalBiomarkers={totalCount}
    />
  );
}
