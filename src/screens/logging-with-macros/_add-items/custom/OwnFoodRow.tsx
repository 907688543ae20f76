/*
 * Draws one food or recipe of the member's own and connects its gestures to the actions it is
 * given. The same row serves both kinds, because what differs between them, such as the edit
 * screen or the analytics names, comes in through the actions. The target list comes from context,
 * so adding, opening and duplicating reach the meal or recipe being filled.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { FoodItemListItem } from '@/components/food/FoodItemListItem';
import { FoodItemListItemMenuPressableIOS } from '@/components/food/FoodItemListItemMenuPressableIOS';
import { createClientId } from '@/data/foodItems/createClientId';
import type { FoodItemResult } from '@/data/foodItems/FoodItemResult';
import { FoodItemSourceType } from '@/data/gql/enums';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { SwipeableEditDeleteRow } from '@/design-system/lists/SwipeableEditDeleteRow';
import { useTheme } from '@/design-system/theme/useTheme';

import { useItemList } from '../../_utils/ItemListContext';
import type { OwnFoodActions } from './ownFoodActions';

interface OwnFoodRowProps {
  /**
   * The id of the stored food or recipe, which the actions expect. It is passed apart from the
   * item, whose own id is not used for them.
   */
  id: string;
  /** As it enters a meal. */
  item: FoodItemResult;
  iconUrl?: string;
  actions: OwnFoodActions;
}

/**
 * Used twice in a row: around the whole item, and without children as the item's drop-down menu.
 * Both offer the same three actions.
 */
const OwnFoodMenu = ({
  id,
  actions,
  children,
}: Pick<OwnFoodRowProps, 'id' | 'actions'> & { children?: ReactNode }) => {
  const list = useItemList();
  return (
    <FoodItemListItemMenuPressableIOS
      deleteItemWording="delete"
      onPressDeleteItem={() => actions.delete(id)}
      onPressDuplicateItem={() => actions.duplicate(list, id)}
      onPressEditItem={() => actions.edit(id)}>
      {children}
    </FoodItemListItemMenuPressableIOS>
  );
};

/** A food or a recipe of the member's own: a tap opens it, the plus adds it, a swipe edits or deletes it. */
export function OwnFoodRow({ id, item, iconUrl, actions }: OwnFoodRowProps) {
  const { glass } = useTheme().colors.background;
  const list = useItemList();
  // Read without subscribing, so changes in the store do not make each row render again.
  const { addFoodItem, openFoodItemDetails } = useLoggingWithMacrosState.getState();
  // The spread comes first so that the new client id and the MyFoods source replace those of the
  // item. The plus button passes the item on as it is.
  const open = () =>
    void openFoodItemDetails(
      list,
      { ...item, id: createClientId(), source: FoodItemSourceType.MyFoods },
      actions.navSource,
    );
  return (
    <SwipeableEditDeleteRow
      childrenContainerStyle={{ backgroundColor: glass }}
      itemName={item.name}
      onDeletePress={(row) => actions.confirmDelete(id, row.close)}
      onEditPress={(row) => {
        // Editing closes the row at once. Deleting hands row.close over as the cancel callback
        // instead, so the row can stay open while the question is asked.
        actions.edit(id);
        row.close();
      }}>
      <OwnFoodMenu actions={actions} id={id}>
        <FoodItemListItem
          DropDownMenuPressable={<OwnFoodMenu actions={actions} id={id} />}
          iconUrl={iconUrl}
          macros={item.macros}
          name={item.name}
          onPress={open}
          onPressPlusButton={() => void addFoodItem(list, item, actions.feature)}
          provider={item.provider}
          serving={item.serving}
          style={styles.row}
        />
      </OwnFoodMenu>
    </SwipeableEditDeleteRow>
  );
}

// The ground lies under the whole row, also under its menu.
const styles = StyleSheet.create({ row: { backgroundColor: 'transparent' } });
