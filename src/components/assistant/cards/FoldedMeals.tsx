import { impactAsync, ImpactFeedbackStyle } from 'expo-haptics';
import { Fragment, type ReactNode, useState } from 'react';
import { View } from 'react-native';

import type { MealScoreConfig } from '@/data/assistant/mealScores';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { Card } from '@/design-system/cards/Card';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { Divider } from '@/design-system/layout/Divider';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { Subhead } from '@/design-system/typography/Subhead';

interface FoldedMealsProps {
  meals: MealScoreConfig[];
  shownAtFirst: number;
  header?: ReactNode;
  renderMeal: (meal: MealScoreConfig) => ReactNode;
}

/** Meals in one card, the first ones until the member asks for more. */
export function FoldedMeals({ meals, shownAtFirst, header, renderMeal }: FoldedMealsProps) {
  const styles = createStyles(useTheme());
  const [isExpanded, setIsExpanded] = useState(false);
  const hidden = meals.length - shownAtFirst;
  const toggle = () => {
    void impactAsync(ImpactFeedbackStyle.Light);
    setIsExpanded(!isExpanded);
  };
  return (
    <View>
      <Card style={styles.card}>
        {header}
        {(isExpanded ? meals : meals.slice(0, shownAtFirst)).map((meal, index) => (
          <Fragment key={`${meal.id}-${index}`}>
            {(index > 0 || Boolean(header)) && <Divider leftIndent={0} />}
            {renderMeal(meal)}
          </Fragment>
        ))}
        {hidden > 0 && (
          <OpacityButton buttonId="quorvi.meals.toggle" onPress={toggle} style={styles.toggle}>
            <Subhead color="interactive">{isExpanded ? 'Show less' : `Show ${hidden} more`}</Subhead>
            <TideraIcon
              color="interactiveTint"
              name={isExpanded ? 'expand-less' : 'expand-more'}
              size="small"
            />
          </OpacityButton>
        )}
      </Card>
      {meals.some(({ glucoseScoreMayUpdate }) => glucoseScoreMayUpdate) && (
        <Footnote color="tertiary" style={styles.note}>
          * Score may update with more data
        </Footnote>
      )}
    </View>
  );
}

const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  card: { borderRadius: borderRadii.lgxl, marginVertical: 0, overflow: 'hidden', padding: 0 },
  toggle: {
    alignItems: 'center',
    borderTopColor: colors.glassDivider,
    borderTopWidth: 1,
    flexDirection: 'row',
    gap: spacing.xs,
    justifyContent: 'center',
    minHeight: 44,
  },
  note: { fontStyle: 'italic', marginTop: spacing.s },
}));
