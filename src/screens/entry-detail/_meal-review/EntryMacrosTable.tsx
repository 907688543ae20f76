/*
 * Turns the foods of a meal into table rows, each with an icon, a name with its mass, and macros.
 * The rows are a Map keyed by food id, in the order of the items.
 */
import { useMemo } from 'react';

import { FoodItemIcon } from '@/components/food/FoodItemIcon';
import { MacrosTable } from '@/components/food/MacrosTable';
import { readFoodItemMetadata } from '@/data/foodItems/foodItemMetadata';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { formatNumber } from '@/lib/formatNumber';

const ICON = { borderRadius: 4, height: 17, width: 17 };

/**
 * A mass of 0 reads as "-- g", just like a missing one.
 */
const massText = (grams?: number | null) => `${grams ? formatNumber(grams) : '--'} g`;

/** The nutrients of each food of a meal. */
export function EntryMacrosTable({ foodLogWithFoodItems }: { foodLogWithFoodItems: FoodLogWithFoodItems }) {
  const { items } = foodLogWithFoodItems;
  // Rows hold rendered icons, so they are kept until the items change. A food without macros keeps
  // its row, with an empty set of values.
  const rows = useMemo(
    () =>
      new Map(
        items.map(({ foodItemId, macros, massGrams, metadata, name }) => [
          foodItemId,
          {
            icon: (
              <FoodItemIcon glyphSize={13} iconUrl={readFoodItemMetadata(metadata)?.iconUrl} style={ICON} />
            ),
            name: `${name} (${massText(massGrams)})`,
            macros: macros ?? {},
          },
        ]),
      ),
    [items],
  );
  return <MacrosTable items={rows} />;
}
