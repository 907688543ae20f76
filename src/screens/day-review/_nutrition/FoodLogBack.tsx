/*
 * Lists the nutrients of a meal under its title and note. The whole card turns back when pressed,
 * and the button at its foot calls the same handler.
 */
import { View } from 'react-native';

import { MacrosSummary } from '@/components/food/MacrosSummary';
import { RaisedCard } from '@/design-system/cards/RaisedCard';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';
import { getTotalMacros } from '@/lib/macros/macroArithmetic';

import { CallToAction } from '../_components/CallToAction';
import type { FoodLogFaceProps } from './FoodLogFront';

/** The nutrients of a meal, on the other side of its card. */
export function FoodLogBack({
  foodLogWithFoodItems: { areItemsMissing, entry, items },
  handleFlip,
}: FoodLogFaceProps) {
  const styles = createStyles(useTheme());
  // The note is left out where it only repeats the title. The nutrients have three cases: with
  // items their macros are added up, with areItemsMissing the summary gets undefined instead of a
  // total, and with an empty list that is known to be complete a sentence says so. Adding up an
  // empty list while items are missing would show a total that nobody knows to be true.
  return (
    <RaisedCard
      cardId="dayReview.nutrition.log"
      containerStyle={styles.press}
      holdsControls
      onPress={handleFlip}
      style={styles.card}>
      <View>
        {entry.title && (
          <Headline maxFontSizeMultiplier={1.1} numberOfLines={2}>
            {entry.title}
          </Headline>
        )}
        {entry.note && entry.note !== entry.title && (
          <Footnote color="secondary" maxFontSizeMultiplier={1.1} numberOfLines={2}>
            {entry.note}
          </Footnote>
        )}
      </View>
      <View style={styles.macros}>
        <Footnote color="tertiary" maxFontSizeMultiplier={1.1}>
          Macronutrient breakdown of this meal:
        </Footnote>
        {items.length || areItemsMissing ? (
          <MacrosSummary
            macros={areItemsMissing ? undefined : getTotalMacros(items.map(({ macros }) => macros))}
            type="tiled"
          />
        ) : (
          <Callout>No items in this meal</Callout>
        )}
      </View>
      <CallToAction buttonId="dayReview.habit.learnMore" label="Go back" onPress={handleFlip} />
    </RaisedCard>
  );
}

/**
 * The card fills the face that FoodLog lays over the whole area, and space-between keeps the
 * button at the foot however short the texts are. The macros stretch, because the card aligns its
 * children to the left.
 */
const createStyles = stylesFromTheme(({ borderRadii, spacing }) => ({
  card: {
    alignItems: 'flex-start',
    borderRadius: borderRadii.lg,
    flex: 1,
    justifyContent: 'space-between',
    padding: spacing.m,
  },
  press: { flex: 1 },
  macros: { alignSelf: 'stretch', gap: spacing.xs },
}));
