/*
 * Wraps a food's row in a context menu on iOS and leaves the row as it is elsewhere. Changing the
 * serving, duplicating and deleting go straight to the store with the current list and the food's
 * id. The entries that look into a food call show on the shared explored object, and the sheet
 * rendered next to the menu presents what that finds.
 */
import { setStringAsync } from 'expo-clipboard';
import { memo, type ReactNode } from 'react';

import { FoodItemListItemMenuPressableIOS } from '@/components/food/FoodItemListItemMenuPressableIOS';
import { DevicePlatform } from '@/constants/DevicePlatform';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { successHaptic } from '@/lib/haptics';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';

import { useItemList } from '../_utils/ItemListContext';
import { ExploredFoodsSheet } from './ExploredFoodsSheet';
import { useExploredFoods } from './useExploredFoods';

interface LoggingFoodItemListItemMenuProps {
  logFoodItemId: string;
  foodName: string;
  /** It is a recipe, or its source knows what is in it. */
  hasChildItems: boolean;
  /** The row. Without one the menu is a button. */
  children?: ReactNode;
}

/**
 * The haptic comes only after the text is on the clipboard. A failure is reported and not thrown,
 * so the caller need not wait for the result.
 */
async function copy(text: string): Promise<void> {
  try {
    await setStringAsync(text);
    successHaptic();
  } catch (error) {
    sendErrorReport(error, 'LoggingFoodItemListItemMenuPressable - copy()');
  }
}

function LoggingFoodItemListItemMenu({
  logFoodItemId,
  foodName,
  hasChildItems,
  children,
}: LoggingFoodItemListItemMenuProps) {
  const list = useItemList();
  const openFoodItemDetails = useLoggingWithMacrosState((state) => state.openFoodItemDetails);
  const duplicateFoodItem = useLoggingWithMacrosState((state) => state.duplicateFoodItem);
  const removeFoodItem = useLoggingWithMacrosState((state) => state.removeFoodItem);
  const explored = useExploredFoods(foodName);
  // Only foods of the meal can be explored or have their name copied. For another list this is
  // false, and spreading false adds no props, so the menu gets none of these handlers. Without
  // child items the handler for known ingredients is undefined.
  const exploring = list === 'logFoodItems' && {
    onPressSplitIntoKnownIngredients: hasChildItems ? () => explored.show('known-sub-items') : undefined,
    onPressSplitIntoPossibleIngredients: () => explored.show('ai-possible-sub-items'),
    onPressSwapItem: () => explored.show('ai-alternatives'),
    onPressCopyFoodName: () => void copy(foodName),
  };
  return (
    <>
      <FoodItemListItemMenuPressableIOS
        {...exploring}
        onPressChangeServing={() => void openFoodItemDetails(list, logFoodItemId, 'menuChangeServingOption')}
        onPressDeleteItem={() => removeFoodItem(list, logFoodItemId)}
        onPressDuplicateItem={() => duplicateFoodItem(list, logFoodItemId)}>
        {children}
      </FoodItemListItemMenuPressableIOS>
      <ExploredFoodsSheet explored={explored} foodName={foodName} logFoodItemId={logFoodItemId} />
    </>
  );
}

/** The menu of a food in a meal or recipe: to change it, look into it, swap, copy or remove it. Android has none. */
export const LoggingFoodItemListItemMenuPressableIOS = memo(function LoggingFoodItemListItemMenuPressable(
  props: LoggingFoodItemListItemMenuProps,
) {
  // The platform is checked outside the inner component, so that no store subscription or
  // exploring state is set up where there is no menu.
  return DevicePlatform.isIOS ? <LoggingFoodItemListItemMenu {...props} /> : props.children;
});
