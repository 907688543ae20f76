/*
 * Feeds the member's custom foods from the store into the shared list renderer. The hook on the
 * foods' manager supplies the loading state, while rows and the has-items flag come from the
 * store. Each row maps its stored food to the form that a meal takes.
 */
import { memo } from 'react';

import { readFoodItemMetadata } from '@/data/foodItems/foodItemMetadata';
import { usersFoodItemsManager } from '@/data/foodItems/loggingDataCaches';
import { mapUserFoodItemToFoodItemResult, type UserFoodItem } from '@/data/foodItems/userFoods';
import { useUserFoods } from '@/data/foodItems/useUserFoods';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';

import { ContentRenderer } from './ContentRenderer';
import { customFoodActions } from './ownFoodActions';
import { OwnFoodRow } from './OwnFoodRow';

/**
 * Memoized on the food object, so a row whose food is unchanged skips reading the metadata and
 * mapping again. Metadata that yields nothing leaves the row without an icon url.
 */
const UserFoodItemRow = memo(function UserFoodItemRow({ food }: { food: UserFoodItem }) {
  return (
    <OwnFoodRow
      actions={customFoodActions}
      iconUrl={readFoodItemMetadata(food.metadata)?.iconUrl}
      id={food.userFoodItemId}
      item={mapUserFoodItemToFoodItemResult(food)}
    />
  );
});

/** The foods that the member has made. */
export const UserItemsContent = () => (
  <ContentRenderer
    hasItems={useLoggingWithMacrosState((state) => state.derived.hasCustomFoodItems)}
    items={useLoggingWithMacrosState((state) => state.usersCustomFoodItems)}
    keyExtractor={({ userFoodItemId }) => userFoodItemId}
    loading={useUserFoods(usersFoodItemsManager)}
    mode="customFoods"
    renderListItem={(food) => <UserFoodItemRow food={food} />}
  />
);
