/*
 * Draws one suggested meal as a faded row: picture, title with its foods, a button to dismiss and
 * one to log. It keeps no state of its own; the holder passes in whether a save is under way and
 * decides what the two buttons do.
 */
import { View } from 'react-native';

import { LogImage } from '@/components/entries/LogImage';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { GlyphButton } from '@/design-system/buttons/GlyphButton';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1Strong } from '@/design-system/typography/Caption1Strong';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';

/**
 * Fixed, so that a holder that clips its content can work out its own height from this and the
 * overhang.
 */
export const SUGGESTED_MEAL_HEIGHT = 72;
/** How far the "Suggested" pill stands out over the card. */
export const PILL_OVERHANG = 9;

interface SuggestedMealProps {
  meal: FoodLogWithFoodItems;
  hasPill: boolean;
  /** One of the suggestions is being saved. */
  isLogging: boolean;
  onDismiss: () => void;
  /**
   * Cannot be pressed while a suggestion is being saved, which keeps a second tap from logging
   * again. Dismissing stays possible.
   */
  onLog: () => void;
}

/** A meal that is not logged yet, paler than those that are. */
export function SuggestedMeal({ meal, hasPill, isLogging, onDismiss, onLog }: SuggestedMealProps) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.card}>
      <View style={styles.image}>
        <LogImage entry={meal.entry} size="small" />
      </View>
      <SuggestedMealText suggestion={meal} />
      <GlyphButton
        accessibilityLabel="Dismiss meal suggestion"
        buttonId="suggestedMeal.dismiss"
        iconProps={{ color: 'tertiary', size: 22 }}
        name="close"
        onPress={onDismiss}
        style={styles.button}
      />
      <GlyphButton
        accessibilityLabel="Log suggested meal"
        buttonId="suggestedMeal.log"
        disabled={isLogging}
        iconProps={{ color: 'tertiary', size: 24 }}
        name={isLogging ? 'more-horiz' : 'check'}
        onPress={onLog}
        style={styles.button}
      />
      {hasPill && (
        <View style={styles.pill}>
          <Caption1Strong allowFontScaling={false} color="tertiary" style={styles.pillText}>
            Suggested
          </Caption1Strong>
        </View>
      )}
    </View>
  );
}

function SuggestedMealText({ suggestion: { entry, items } }: { suggestion: FoodLogWithFoodItems }) {
  const styles = createStyles(useTheme());
  // Three names at most, in the order of the items. No items give an empty line.
  const itemLine = items
    .slice(0, 3)
    .map(({ displayName, name }) => displayName ?? name)
    .join(' · ');
  // An empty title counts as missing here, so the foods take its place.
  const title = entry.title || itemLine;
  // Case and outer spaces do not count: "Oats " above "oats" would say the same twice, so the
  // second line is left out. The same happens when the title was itself taken from the foods.
  const isTold = title.trim().toLowerCase() === itemLine.trim().toLowerCase();
  return (
    <View style={styles.text}>
      <Headline color="tertiary" maxFontSizeMultiplier={1.2} numberOfLines={1}>
        {title}
      </Headline>
      {!isTold && (
        <Footnote color="tertiary" numberOfLines={1}>
          {itemLine}
        </Footnote>
      )}
    </View>
  );
}

/**
 * The pill is placed absolutely and reaches above the card, so it takes no room in the row and the
 * holder has to leave space for it.
 */
const createStyles = stylesFromTheme(({ colors, dark, spacing }) => ({
  card: {
    alignItems: 'center',
    backgroundColor: colors.text.tertiary + HexOpacity.percent5,
    borderColor: colors.text.tertiary + HexOpacity.percent15,
    borderRadius: dark ? 16 : 18,
    borderWidth: 1,
    flexDirection: 'row',
    gap: spacing.sm,
    height: SUGGESTED_MEAL_HEIGHT,
    paddingHorizontal: spacing.sm,
  },
  image: { opacity: 0.45 },
  text: { flex: 1, opacity: 0.78 },
  button: { opacity: 0.75 },
  pill: {
    alignItems: 'center',
    backgroundColor: colors.background.primary,
    borderColor: colors.border,
    borderRadius: 10,
    borderWidth: 0.5,
    height: 19,
    justifyContent: 'center',
    position: 'absolute',
    right: 4,
    top: -PILL_OVERHANG,
    width: 76,
  },
  pillText: { opacity: 0.78 },
}));
