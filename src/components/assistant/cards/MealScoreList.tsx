import { impactAsync, ImpactFeedbackStyle } from 'expo-haptics';
import { Fragment, useState } from 'react';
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

import { MealScoreCard } from './MealScoreCard';

const SHOWN_AT_FIRST = 2;

/** The meals that a reply speaks of, the first two until the member asks for more. */
export function MealScoreList({ meals, onClose }: { meals: MealScoreConfig[]; onClose?: () => void }) {
  const styles = createStyles(useTheme());
  const [isExpanded, setIsExpanded] = useState(false);
  if (!meals.length) return null;
  const hidden = meals.length - SHOWN_AT_FIRST;
  const toggle = () => {
    void impactAsync(ImpactFeedbackStyle.Light);
    setIsExpanded(!isExpanded);
  };
  return (
    <View>
      <Card style={styles.card}>
        {(isExpanded ? meals : meals.slice(0, SHOWN_AT_FIRST)).map((meal, index) => (
          <Fragment key={`${meal.id}-${index}`}>
            {index > 0 && <Divider leftIndent={0} />}
            <MealScoreCard mealScoreConfig={meal} onClose={onClose} />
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
