/*
 * Draws one row of a food list and joins its gestures to the store. The list name from useItemList
 * goes with each open and remove, so the same row serves the meal and a recipe form. Swiping,
 * pressing and the delete button share two handlers, while the menu gets the item's id and name
 * and does its own work.
 */
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { FoodItemListItem } from '@/components/food/FoodItemListItem';
import type { MealItem } from '@/data/logging-with-macros/LoggingWithMacrosState';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { SwipeableEditDeleteRow } from '@/design-system/lists/SwipeableEditDeleteRow';

import { LoggingFoodItemListItemMenuPressableIOS } from '../_details/LoggingFoodItemListItemMenuPressableIOS';
import { useItemList } from '../_utils/ItemListContext';

interface ListItemProps {
  item: MealItem;
  style?: StyleProp<ViewStyle>;
}

/** One food of the meal or recipe. It can be opened, swiped aside to edit or remove it, and has a menu. */
export const ListItem = memo(function ListItem({ item, style }: ListItemProps) {
  // The context defaults to 'logFoodItems', so outside a provider the row acts on the meal itself.
  const list = useItemList();
  const openFoodItemDetails = useLoggingWithMacrosState((state) => state.openFoodItemDetails);
  const removeFoodItem = useLoggingWithMacrosState((state) => state.removeFoodItem);
  // The last argument follows from the list: 'logFoodItems' gives 'logReview', and another list
  // gives 'recipeForm'.
  const open = () =>
    void openFoodItemDetails(list, item, list === 'logFoodItems' ? 'logReview' : 'recipeForm');
  const remove = () => removeFoodItem(list, item.id);
  // The same props feed the wrapper around the row and the drop-down button inside it, so both
  // menus act on the same food.
  const menu = { logFoodItemId: item.id, foodName: item.name, hasChildItems: item.hasChildItems };
  return (
    <SwipeableEditDeleteRow
      containerStyle={style}
      itemName={item.name}
      onDeletePress={(row) => {
        remove();
        row.close();
      }}
      onEditPress={(row) => {
        open();
        row.close();
      }}>
      <LoggingFoodItemListItemMenuPressableIOS {...menu}>
        <FoodItemListItem
          DropDownMenuPressable={<LoggingFoodItemListItemMenuPressableIOS {...menu} />}
          iconUrl={item.iconUrl}
          macros={item.macros}
          name={item.name}
          onPress={open}
          onPressDeleteButton={remove}
          provider={item.provider}
          serving={item.serving}
        />
      </LoggingFoodItemListItemMenuPressableIOS>
    </SwipeableEditDeleteRow>
  );
});
