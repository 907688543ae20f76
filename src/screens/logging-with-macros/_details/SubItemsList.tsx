/*
 * Lists the ingredients of a food of the meal, either known or proposed by AI, and offers two ways
 * to use them. A single one can be opened in the details panel or added with its plus button,
 * which leaves the original food in place. The button in the footer asks first and then puts all
 * of them in the food's place. The results come in through the props; the only state here is
 * whether a replacement is running.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { createClientId } from '@/data/foodItems/createClientId';
import { posthogCaptureMacroTrackingEvent } from '@/data/foodItems/mealAnalytics';
import { FoodItemSourceType } from '@/data/gql/enums';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { ContentBlockingOverlay } from '@/design-system/layout/ContentBlockingOverlay';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';
import { logger } from '@/lib/instrumentation/logger';
import { plural } from '@/lib/plural';
import { alert } from '@/platform/alert';

import { ExploredFoodsList, type ExploredFoodsProps } from './ExploredFoodsList';

/**
 * What differs between the two modes. The source marks an ingredient opened from its row, while
 * the feature names the plus button as the origin of an add.
 */
const MODES = {
  known: {
    heading: 'Known ingredients for:',
    loadingMessage: 'Loading known ingredients...',
    source: FoodItemSourceType.KnownIngredients,
    feature: 'known-ingredient-item-plus-button',
  },
  possible: {
    heading: 'Possible ingredients for:',
    loadingMessage: 'Using ✨ AI to determine possible ingredients...',
    source: FoodItemSourceType.AiPossibleIngredients,
    feature: 'ai-possible-ingredient-item-plus-button',
  },
};

/** The ingredients of a food, to be added one by one or to take its place together. */
export function SubItemsList({
  mode,
  logFoodItemId,
  closeModal,
  reload,
  ...list
}: ExploredFoodsProps & { mode: 'known' | 'possible' }) {
  const styles = createStyles(useTheme());
  const { feature, heading, loadingMessage, source } = MODES[mode];
  const addFoodItem = useLoggingWithMacrosState((state) => state.addFoodItem);
  const addMultipleFoodItems = useLoggingWithMacrosState((state) => state.addMultipleFoodItems);
  const openFoodItemDetails = useLoggingWithMacrosState((state) => state.openFoodItemDetails);
  const [isReplacing, setIsReplacing] = useState(false);
  const { foodItemResults } = list;
  const count = foodItemResults.length;
  // Only the word, without the number. With 3 results the question reads "the 3 ingredients" and
  // the button "Replace item with all ingredients"; with 1 the button drops the "all".
  const ingredients = plural(count, 'ingredient');

  // The sheet closes only when the store has taken the ingredients. On failure the error is logged
  // and the list stays open, so the member can try again.
  async function replaceAll(): Promise<void> {
    setIsReplacing(true);
    try {
      // Adding and replacing are one call, so that the store knows which food the whole group
      // stands in for.
      await addMultipleFoodItems(foodItemResults, 'context-menu-sub-ingredients-list-replace-all', {
        replacesItemId: logFoodItemId,
      });
      closeModal();
    } catch (error) {
      logger.error('[LoggingFoodItemListItemMenuPressable] Error adding multiple food items', {
        message: String(error),
      });
    } finally {
      // Runs after success and failure alike; otherwise an error would leave the blocking overlay
      // over the list.
      setIsReplacing(false);
    }
  }
  // Nothing changes before the second button is pressed. replaceAll catches its own errors, so its
  // promise can be dropped here.
  const confirm = () =>
    alert(
      'Replace item with all ingredients',
      `Are you sure you want to replace this item with the ${count} ${ingredients}?`,
      [
        { text: 'Cancel', style: 'cancel' },
        { text: 'Replace', style: 'destructive', onPress: () => void replaceAll() },
      ],
    );

  return (
    <>
      <ExploredFoodsList
        {...list}
        heading={heading}
        loadingMessage={loadingMessage}
        onPress={(item) => {
          closeModal();
          // The details panel offers an edit when the meal already holds the item's id. A fresh id
          // avoids that, so opening the same ingredient a second time offers to add it again. Both
          // fields come after the spread in order to override the item's own.
          const ingredient = { ...item, id: createClientId(), source };
          void openFoodItemDetails('logFoodItems', ingredient, 'subItemFoodItemSelection');
        }}
        onPressPlusButton={(item) => void addFoodItem('logFoodItems', item, feature)}
        onReload={
          mode === 'possible'
            ? () => {
                // Only possible ingredients can be asked for again; in the known mode the list
                // gets no reload handler.
                reload();
                posthogCaptureMacroTrackingEvent('Possible Ingredients List Reloaded');
              }
            : undefined
        }>
        <View style={styles.footer}>
          <Caption1 color="tertiary" style={styles.explanation}>
            Tap below to replace the original item with each of the ingredients listed above. Or, tap an
            item's + button to add select ingredients individually without replacing.
          </Caption1>
          <TideraButton
            buttonId="SubIngredientsList.AddAllIngredientsButton"
            disabled={count === 0}
            onPress={confirm}
            size="small"
            title={`Replace item with${count > 1 ? ' all ' : ' '}${ingredients}`}
          />
        </View>
      </ExploredFoodsList>
      {isReplacing && <ContentBlockingOverlay message="Replacing items..." />}
    </>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  footer: { alignItems: 'center', gap: spacing.sm, padding: spacing.m },
  explanation: { textAlign: 'center' },
}));
