/*
 * Shows the review prompt for a meal whose log is still unreviewed, and nothing otherwise.
 */
import { StyleSheet, View } from 'react-native';

import { IncompleteAsyncFoodLogHandler } from '@/components/food/IncompleteAsyncFoodLogHandler';
import type { UiEntry } from '@/data/entries/UiEntry';
import { useDataForMealReview } from '@/data/entries/useDataForMealReview';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';

import { MealReviewSectionSeparator } from './MealReviewSectionSeparator';

interface MealReviewReviewProps {
  entry: UiEntry;
  foodLogWithFoodItems: FoodLogWithFoodItems | null;
}

/** Asks the member to look over what AI has found in the meal. */
export function MealReviewReview({ entry, foodLogWithFoodItems }: MealReviewReviewProps) {
  const { isUnreviewedLog } = useDataForMealReview(entry);
  // The handler needs the foods themselves, so an unreviewed meal shows no prompt until they are
  // there. The separator goes with the strip and leaves no double gap above the next section.
  if (!isUnreviewedLog || !foodLogWithFoodItems) return null;
  return (
    <>
      <View style={styles.strip}>
        <IncompleteAsyncFoodLogHandler
          addDefaultPadding
          foodLogWithFoodItems={foodLogWithFoodItems}
          isWidthConstrained
          showInfoIcon
        />
      </View>
      <MealReviewSectionSeparator />
    </>
  );
}

/**
 * The hidden overflow clips the handler's own background to the rounded corners.
 */
const styles = StyleSheet.create({ strip: { borderRadius: 16, overflow: 'hidden', width: '100%' } });
