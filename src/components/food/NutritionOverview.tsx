/*
 * Shows calories and macro ratios in an upper row and four further nutrients in a lower one, with
 * a review tile above them in one mode. The choice between grams and percent lives here as state
 * and is handed to both MacroRatios and the lower tiles, so they switch together. Mode and value
 * opacity also go to both rows through one shared object. Net carbs are calculated while rendering
 * and are not read from the macros.
 */
import { memo, useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { calculateMacroAsPercentageOfCalories, calculateNetCarbs } from '@/lib/macros/macroArithmetic';
import type { Macros } from '@/lib/macros/Macros';
import {
  getDisplayableMacronutrientName,
  getDisplayableMacronutrientValue,
  startCase,
} from '@/lib/macros/macroTexts';

import { DayReviewTile } from './DayReviewTile';
import { getMacroTileColors } from './macroColors';
import { type MacroDisplay, MacroRatios } from './MacroRatios';
import { type NutritionMode, TopRowMacroTile } from './TopRowMacroTile';

interface NutritionOverviewProps {
  overview: {
    macros: Macros;
    foodLogsWithFoodItems?: readonly FoodLogWithFoodItems[] | null;
    glucoseAnomalies?: readonly unknown[];
    timestamp?: number;
  };
  mode: NutritionMode;
  onPressTopMacroTile?: () => void;
  /** Keeps tiles and names in place while the numbers load. */
  hideValues?: boolean;
}

/**
 * The order of the lower row, from left to right.
 */
const BOTTOM_TILES = ['saturatedFat', 'sugar', 'fiber', 'netCarbs'] as const;

/** The nutrients of a day or a meal as coloured tiles. One press turns all of them from grams to percent of the calories. */
export const NutritionOverview = memo(function NutritionOverview({
  overview: { foodLogsWithFoodItems, glucoseAnomalies, macros },
  mode,
  onPressTopMacroTile,
  hideValues = false,
}: NutritionOverviewProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const [display, setDisplay] = useState<MacroDisplay>('grams');
  // The updater form reads the current choice itself, so the callback needs no dependencies and
  // stays the same function between renders.
  const toggleDisplay = useCallback(
    () => setDisplay((shown) => (shown === 'grams' ? 'percentage' : 'grams')),
    [],
  );
  const hasStats = mode === 'large-with-stats';
  // Without logs this mode renders nothing at all, not even the nutrient tiles. The return has to
  // stay below the hooks, since React needs them to run in the same order on each render.
  if (hasStats && !foodLogsWithFoodItems?.length) return null;

  // Loading only makes the numbers transparent; they still take up their space, so nothing shifts
  // when they appear.
  const shared = { mode, valueOpacity: hideValues ? 0 : 1 };
  const isCompact = mode === 'compact';
  // The calories tile stays out of the switch: its press goes to onPressTopMacroTile, and its
  // value is a ready text without a unit.
  const calories = getMacroTileColors('calories', theme);

  const bottomTile = (macro: (typeof BOTTOM_TILES)[number]) => {
    // A missing amount counts as 0. For percentages this figure is written into a copy of the
    // macros under its own key, so the calculation also finds net carbs there and the prop stays
    // unchanged.
    const grams = macro === 'netCarbs' ? calculateNetCarbs(macros) : (macros[macro] ?? 0);
    // Fiber hardly counts towards the calories.
    const isShare = display === 'percentage' && macro !== 'fiber';
    // In compact mode the short name is requested for the tiles, except for net carbs; the full
    // name still goes along for screen readers.
    const { backgroundColor, color } = getMacroTileColors(macro, theme);
    return (
      <TopRowMacroTile
        {...shared}
        backgroundColor={backgroundColor}
        fullName={startCase(macro)}
        key={macro}
        label={getDisplayableMacronutrientName(macro, isCompact && macro !== 'netCarbs')}
        labelColor={color}
        onPress={toggleDisplay}
        style={styles.round}
        unit={isShare ? '%' : 'g'}
        value={
          isShare
            ? calculateMacroAsPercentageOfCalories({ macro, macros: { ...macros, [macro]: grams } })
            : grams
        }
      />
    );
  };

  // The card look and the review tile both depend on the same mode, so the other modes draw just
  // the two rows.
  return (
    <View style={[styles.block, hasStats && styles.card]}>
      {hasStats && (
        <DayReviewTile
          foodLogsWithFoodItems={foodLogsWithFoodItems ?? []}
          glucoseAnomalies={glucoseAnomalies}
        />
      )}
      <View style={styles.row}>
        <TopRowMacroTile
          {...shared}
          backgroundColor={calories.backgroundColor}
          buttonId="dayReview.nutrition.topMacro"
          label={getDisplayableMacronutrientName('calories')}
          labelColor={calories.color}
          onPress={onPressTopMacroTile}
          style={styles.round}
          value={getDisplayableMacronutrientValue(macros.calories, 'calories', { showNoValueAsZero: true })}
        />
        <MacroRatios
          {...shared}
          display={display}
          macros={macros}
          style={styles.ratios}
          toggleDisplay={toggleDisplay}
        />
      </View>
      <View style={styles.row}>{BOTTOM_TILES.map(bottomTile)}</View>
    </View>
  );
});

/**
 * The ratios take a flex of 3 beside the calories tile's 1, which gives calories about a quarter
 * of the row, close to the width of one of the four tiles below. In a dark theme the card gets
 * only its rounding, without ground, border or padding.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, dark, spacing }) => ({
  block: { gap: spacing.xs },
  card: dark
    ? { borderRadius: borderRadii.lg }
    : {
        backgroundColor: colors.card,
        borderColor: colors.border,
        borderRadius: borderRadii.lg,
        borderWidth: StyleSheet.hairlineWidth,
        padding: spacing.s,
      },
  row: { flexDirection: 'row', gap: spacing.xs },
  ratios: { flex: 3 },
  round: { borderRadius: borderRadii.md, overflow: 'hidden' },
}));
