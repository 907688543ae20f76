import { View } from 'react-native';

import { createMockZoneFromMeal } from '@/data/assistant/createMockZoneFromMeal';
import type { MealScoreConfig } from '@/data/assistant/mealScores';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';
import { Caption2 } from '@/design-system/typography/Caption2';
import { Caption2Strong } from '@/design-system/typography/Caption2Strong';
import { Footnote } from '@/design-system/typography/Footnote';
import { displayableRelativeDate } from '@/lib/dateHelper/dateTexts';

import { CompactMacrosView } from './CompactMacrosView';
import { FoldedMeals } from './FoldedMeals';
import { MealScoreBadge } from './MealScoreBadge';
import type { MealScoresProps } from './MealScoreList';
import { useOpenMeal } from './useOpenMeal';

function MealScoreRow({ meal, onPress }: { meal: MealScoreConfig; onPress: () => void }) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { name, time, timestamp, macros } = meal;
  return (
    <OpacityButton
      accessibilityHint="Opens the meal review screen with detailed analysis"
      accessibilityLabel={`View details for ${name}`}
      activeOpacity={0.7}
      buttonId={`quorvi.meal.${meal.id}`}
      onPress={onPress}
      style={styles.meal}>
      <View style={styles.row}>
        <Footnote fontWeight="600" numberOfLines={1} style={styles.name}>
          {name}
        </Footnote>
        <View style={styles.time}>
          <Caption1 color="secondary" numberOfLines={1}>
            {time}
          </Caption1>
          {timestamp !== undefined && (
            <Caption2 color="tertiary">{displayableRelativeDate(timestamp, 'MMM d')}</Caption2>
          )}
        </View>
        <View style={styles.score}>
          <MealScoreBadge zone={createMockZoneFromMeal(meal)} />
        </View>
      </View>
      <CompactMacrosView macros={macros} theme={theme} />
    </OpacityButton>
  );
}

/** The meals that a reply speaks of, a row each. */
export function MealScoreTable({ meals, onClose }: MealScoresProps) {
  const styles = createStyles(useTheme());
  const openMeal = useOpenMeal(onClose);
  const head = (label: string, style: object) => (
    <Caption2Strong color="tertiary" maxFontSizeMultiplier={1.1} style={[styles.label, style]}>
      {label.toUpperCase()}
    </Caption2Strong>
  );
  return (
    <FoldedMeals
      header={
        <View style={[styles.row, styles.head]}>
          {head('Meal', styles.name)}
          {head('Time & Date', styles.time)}
          {head('Score', styles.score)}
        </View>
      }
      meals={meals}
      renderMeal={(meal) => <MealScoreRow meal={meal} onPress={() => openMeal(meal.id)} />}
      shownAtFirst={3}
    />
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  head: { paddingHorizontal: spacing.sm, paddingVertical: spacing.s },
  label: { textAlign: 'center' },
  meal: { gap: spacing.xs, padding: spacing.sm },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
  name: { flex: 2 },
  time: { alignItems: 'center', flex: 1.5 },
  score: { alignItems: 'center', width: 50 },
}));
