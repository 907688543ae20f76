/*
 * Sums up one category as a card with its name, a bar of the status counts and a line of text. The
 * counts come from a single call, so the bar and the text agree. A hint follows when the
 * category's biomarkers lead to a program suggestion.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { ProgramHint } from '@/components/labs/ProgramHint';
import { ProportionalBar } from '@/components/labs/ProportionalBar';
import { getLabStatusCounts } from '@/data/labs/getLabStatusCounts';
import { useCategoryProgramSuggestions } from '@/data/labs/useProgramSuggestions';
import { RaisedCard } from '@/design-system/cards/RaisedCard';
import { ChevronIcon } from '@/design-system/icons/ChevronIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraText } from '@/design-system/typography/TideraText';
import { plural } from '@/lib/plural';

import type { LabSummaryCategory } from '../_data/useLabSummary';

interface CategoryCardProps {
  category: LabSummaryCategory;
  /**
   * Receives the whole category rather than its key, so the parent can use its name and biomarkers
   * without a lookup.
   */
  onPress: (category: LabSummaryCategory) => void;
}

export const CategoryCard = memo(function CategoryCard({ category, onPress }: CategoryCardProps) {
  const styles = createStyles(useTheme());
  const counts = getLabStatusCounts(category.biomarkers);
  const { hasAny, suggestionText } = useCategoryProgramSuggestions(category.biomarkers);
  // Markers without a range can't be in or out of it, so the text measures against those that have
  // one. With 8 markers, 6 of them with ranges and 5 in range, it reads "5 out of 6 in range" and
  // adds the total of 8. When all have ranges the addition is dropped.
  const { inRangeCount, markersWithRangesCount, totalCount } = counts;
  return (
    <RaisedCard
      cardId={`labsCategoryCard-${category.key}`}
      onPress={() => onPress(category)}
      style={styles.card}>
      <View style={styles.header}>
        <TideraText fontWeight="600">{category.name}</TideraText>
        <ChevronIcon color="tertiary" />
      </View>
      <ProportionalBar {...counts} height={8} />
      <TideraText color="secondary" fontSize={14}>
        {inRangeCount} out of {markersWithRangesCount} in range
        {totalCount === markersWithRangesCount
          ? ''
          : ` (${totalCount} total ${plural(totalCount, 'marker')})`}
      </TideraText>
      {hasAny && <ProgramHint text={suggestionText} />}
    </RaisedCard>
  );
});

/**
 * The header pushes the name and the chevron to opposite ends of the card.
 */
const createStyles = stylesFromTheme(({ borderRadii, spacing }) => ({
  card: { borderRadius: borderRadii.lgxl, gap: spacing.s, padding: spacing.m },
  header: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
}));
