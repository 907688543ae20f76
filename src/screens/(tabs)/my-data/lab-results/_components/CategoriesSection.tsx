/*
 * Lays out the category cards between a heading and a button for the complete list. It holds no
 * state: presses go straight to the callbacks of the parent, which decides where they lead. With
 * no categories the heading and the button still appear.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraText } from '@/design-system/typography/TideraText';
import { Title2 } from '@/design-system/typography/Title2';

import type { LabSummaryCategory } from '../_data/useLabSummary';
import { CategoryCard } from './CategoryCard';

interface CategoriesSectionProps {
  /**
   * Drawn in the order given. The key of a category is its React key too, so it must be unique
   * within the list.
   */
  categories: readonly LabSummaryCategory[];
  /**
   * Comes from the parent because adding up the cards would count twice. With 10 results, 3 of
   * them in two categories, the cards add up to 13.
   */
  totalBiomarkers: number;
  /**
   * Given to the cards as it is, without a wrapper per card, so that a stable function lets the
   * memoized cards skip rendering.
   */
  onCategoryPress: (category: LabSummaryCategory) => void;
  /**
   * Called by both the link in the header and the button at the end.
   */
  onViewAllPress: () => void;
}

export const CategoriesSection = memo(function CategoriesSection({
  categories,
  totalBiomarkers,
  onCategoryPress,
  onViewAllPress,
}: CategoriesSectionProps) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <Title2 accessibilityRole="header">Categories</Title2>
        <InlineTextButton buttonId="labResults.seeAll" label="See all biomarkers" onPress={onViewAllPress} />
      </View>
      {categories.map((category) => (
        <CategoryCard category={category} key={category.key} onPress={onCategoryPress} />
      ))}
      <OpacityButton
        activeOpacity={0.7}
        buttonId="labResults.allBiomarkers"
        onPress={onViewAllPress}
        style={styles.all}>
        <TideraText fontWeight="600">All Biomarkers</TideraText>
        <TideraText color="secondary" fontSize={14}>
          View complete list of all {totalBiomarkers} biomarkers
        </TideraText>
      </OpacityButton>
    </View>
  );
});

const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  section: { gap: spacing.sm, marginTop: spacing.s },
  // With large text the button stands below.
  header: {
    alignItems: 'center',
    columnGap: spacing.s,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
  },
  all: {
    backgroundColor: colors.background.glass,
    borderColor: colors.glassDivider,
    borderRadius: borderRadii.lg,
    borderWidth: 1,
    gap: spacing.xxs,
    padding: spacing.m,
  },
}));
