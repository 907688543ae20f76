/*
 * Draws one row for each entry, in the order given, and pairs it with the food log that belongs to
 * its id. The other props go to the rows unchanged.
 */
import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import type { UiEntry } from '@/data/entries/UiEntry';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import type { UiZone } from '@/data/zones/UiZone';

import { EntriesListItem } from './EntriesListItem';
import { getFoodItemsForEntryId } from './getFoodItemsForEntryId';

interface EntriesListProps {
  entries: readonly UiEntry[];
  foodLogsWithFoodItems?: readonly FoodLogWithFoodItems[] | null;
  zone: UiZone;
  entryCardStyle?: StyleProp<ViewStyle>;
  isWithinZoneCard?: boolean;
  onPressEntry?: () => void;
}

/** The logs of a zone. The screen around it scrolls. */
export const EntriesList = memo(function EntriesList({
  entries,
  foodLogsWithFoodItems,
  ...item
}: EntriesListProps) {
  // The id serves as the key, so it must be unique within the list; a row then keeps its state,
  // such as an open swipe, when entries are added or removed around it.
  return (
    <View>
      {entries.map((entry) => (
        <EntriesListItem
          {...item}
          entry={entry}
          foodLogWithFoodItems={getFoodItemsForEntryId(entry.id, foodLogsWithFoodItems)}
          key={entry.id}
        />
      ))}
    </View>
  );
});
