import { useMemo } from 'react';

import { MacrosTable } from '@/components/food/MacrosTable';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';

const massText = (grams?: number | null) => `${grams ? Math.round(grams).toLocaleString() : '--'} g`;

/** The nutrients of each food of a meal. */
export function EntryMacrosTable({ foodLogWithFoodItems }: { foodLogWithFoodItems: FoodLogWithFoodItems }) {
  const { items } = foodLogWithFoodItems;
  const rows = useMemo(
    () =>
      new Map(
        items.map(({ foodItemId, macros, massGrams, name }) => [
          foodItemId,
          { name: `${name} (${massText(massGrams)})`, macros: macros ?? {} },
        ]),
      ),
    [items],
  );
  return <MacrosTable items={rows} />;
}
