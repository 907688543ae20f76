/*
 * Shows a card with the summed nutrients of a meal and a table by food, once the entry has macros
 * and its analysis is over. The entry decides whether the card appears, while the food log, which
 * is loaded separately, decides what fills it. A press anywhere that the card handles opens the
 * meal for editing.
 */
import { GlucoseResponseCard } from '@/components/zones/GlucoseResponseCard';
import type { UiEntry } from '@/data/entries/UiEntry';
import { useDataForMealReview } from '@/data/entries/useDataForMealReview';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { Callout } from '@/design-system/typography/Callout';

import { EntryMacros } from './EntryMacros';
import { EntryMacrosTable } from './EntryMacrosTable';
import { MealReviewSectionSeparator } from './MealReviewSectionSeparator';
import { useNavigateToMealEdit } from './useNavigateToMealEdit';

interface MealReviewAnalysisProps {
  entry: UiEntry;
  /**
   * Null does not say why there are no foods. The flag below tells a failed load from one that may
   * still be running.
   */
  foodLogWithFoodItems: FoodLogWithFoodItems | null;
  /** What was eaten could not be loaded. */
  hasFailed: boolean;
}

/** What was in the meal: its nutrients in total and by food. */
export function MealReviewAnalysis({ entry, foodLogWithFoodItems, hasFailed }: MealReviewAnalysisProps) {
  const { hasMacros, isAnalyzing } = useDataForMealReview(entry);
  const edit = useNavigateToMealEdit(entry, foodLogWithFoodItems);
  // Both hooks must run before this return, as React needs the same hooks on every render. The
  // separator lies within the result, so no empty gap is left when the card is absent.
  if (isAnalyzing || !hasMacros) return null;
  return (
    <>
      <MealReviewSectionSeparator />
      <GlucoseResponseCard
        cardId="mealReview.analysis"
        onPress={edit}
        subtitle="Macronutrient breakdown"
        title="Analysis">
        {hasFailed ? (
          <Callout color="secondary" style={{ marginTop: 8 }}>
            The foods of this meal could not be loaded. Open it again once you are online.
          </Callout>
        ) : (
          <EntryMacros
            foodItems={foodLogWithFoodItems?.items}
            hideHeader
            style={{ marginVertical: 12 }}
            type="minimal-extended-colorful"
          />
        )}
        {foodLogWithFoodItems && <EntryMacrosTable foodLogWithFoodItems={foodLogWithFoodItems} />}
      </GlucoseResponseCard>
    </>
  );
}
