import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { LabResultsSummaryCard } from '@/components/labs/LabResultsSummaryCard';
import { getLabStatusCounts } from '@/data/labs/getLabStatusCounts';
import { useLabsResultsForUser } from '@/data/labs/useLabsResultsForUser';
import { usePriorityProgramSuggestion } from '@/data/labs/useProgramSuggestions';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

/** How the results of all lab visits stand. */
export function LabResultsCard() {
  const styles = createStyles(useTheme());
  const navigation = useNavigation();
  const { data = [], isError, isLoading } = useLabsResultsForUser();
  const { hasAvailable, shouldSuppressSummaryLevelSuggestions } = usePriorityProgramSuggestion(data);
  const { inRangeCount, noRangeCount, outOfRangeCount, totalCount } = getLabStatusCounts(data);
  return (
    <View style={styles.card}>
      <LabResultsSummaryCard
        inRangeCount={inRangeCount}
        isEmpty={totalCount === 0}
        isError={isError}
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
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({ card: { marginHorizontal: spacing.m } }));
