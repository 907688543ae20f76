import { memo } from 'react';

import { FoodItemListItem } from '@/components/food/FoodItemListItem';
import { createClientId } from '@/data/foodItems/createClientId';
import type { FoodItemResult } from '@/data/foodItems/FoodItemResult';
import type { FoodItemSourceType } from '@/data/gql/enums';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';

import { useItemList } from '../_utils/ItemListContext';

interface FoodItemChoiceProps {
  item: FoodItemResult;
  /** Where an item that is opened from here comes from, for the meal and for analytics. */
  source: FoodItemSourceType;
  navSource: string;
  /** Names the plus button, for analytics. */
  feature: string;
}

/** A food to choose: a press opens it, its plus button adds it at once. */
export const FoodItemChoice = memo(function FoodItemChoice({
  feature,
  item,
  navSource,
  source,
}: FoodItemChoiceProps) {
  const { iconUrl, macros, name, provider, serving } = item;
  const list = useItemList();
  const { addFoodItem, openFoodItemDetails } = useLoggingWithMacrosState.getState();
  return (
    <FoodItemListItem
      iconUrl={iconUrl}
      macros={macros}
      name={name}
      onPress={() => void openFoodItemDetails(list, { ...item, id: createClientId(), source }, navSource)}
      onPressPlusButton={() => void addFoodItem(list, item, feature)}
      provider={provider}
      serving={serving}
    />
  );
});
