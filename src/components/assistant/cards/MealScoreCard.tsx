import { memo, useMemo } from 'react';
import { View } from 'react-native';

import { MacrosSummary } from '@/components/food/MacrosSummary';
import { createMockZoneFromMeal } from '@/data/assistant/createMockZoneFromMeal';
import type { MealScoreConfig } from '@/data/assistant/mealScores';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { ChevronIcon } from '@/design-system/icons/ChevronIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';
import { displayableRelativeDate } from '@/lib/dateHelper/dateTexts';

import { MealScoreBadge } from './MealScoreBadge';
import { useOpenMeal } from './useOpenMeal';

interface MealScoreCardProps {
  mealScoreConfig: MealScoreConfig;
  /** Called once the meal has opened. */
  onClose?: () => void;
}

/** A meal with its score. It opens the meal's own page. */
export const MealScoreCard = memo(function MealScoreCard({
  mealScoreConfig: meal,
  onClose,
}: MealScoreCardProps) {
  const styles = createStyles(useTheme());
  const openMeal = useOpenMeal(onClose);
  const zone = useMemo(() => createMockZoneFromMeal(meal), [meal]);
  const day = meal.timestamp ? displayableRelativeDate(meal.timestamp, 'MMM d') : 'Today';
  return (
    <OpacityButton
      accessibilityHint="Opens the meal review screen with detailed analysis"
      accessibilityLabel={`View details for ${meal.name}`}
      activeOpacity={0.7}
      buttonId={`quorvi.meal.${meal.id}`}
      onPress={() => openMeal(meal.id)}
      style={styles.card}>
      <View style={styles.row}>
        <MealScoreBadge size="medium" zone={zone} />
        <View style={styles.texts}>
          <Callout fontWeight="600" numberOfLines={1}>
            {meal.name}
          </Callout>
          <Footnote color="secondary">{[meal.time, day].filter(Boolean).join(' · ')}</Footnote>
        </View>
        <ChevronIcon color="tertiaryIcon" />
      </View>
      {meal.macros && <MacrosSummary macros={meal.macros} type="minimal-extended-colorful" />}
    </OpacityButton>
  );
});

const createStyles = stylesFromTheme(({ spacing }) => ({
  card: { gap: spacing.sm, padding: spacing.m },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm },
  texts: { flex: 1, gap: spacing.xxs },
}));
