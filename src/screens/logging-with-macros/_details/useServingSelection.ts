import { useEffect, useMemo, useState } from 'react';

import type { FoodItemResult } from '@/data/foodItems/FoodItemResult';
import { logger } from '@/lib/instrumentation/logger';
import { parseLocalizedNumber } from '@/lib/stringUtils';

import { getConvertedFoodItemResult, normalizeUnitName } from './getConvertedFoodItemResult';

/** As the field shows it: the phone's own decimals, and no separators that would read as some. */
const toText = (quantity: number) =>
  quantity.toLocaleString(undefined, { maximumFractionDigits: 3, useGrouping: false });

const startWith = (item: FoodItemResult) => ({
  item,
  unit: item.serving.unit,
  quantityText: toText(item.serving.quantity),
});

type Selection = ReturnType<typeof startWith>;

/** A food that has been changed in its form was still eaten in that amount, if it is still served in that unit. */
function goOnWith(item: FoodItemResult, { unit, quantityText, item: last }: Selection): Selection {
  const isServed = item.servingUnits.some(
    ({ unitName }) => normalizeUnitName(unitName) === normalizeUnitName(unit),
  );
  return item.id === last.id && isServed ? { item, unit, quantityText } : startWith(item);
}

/** The serving that the member chooses for a food, and the food in it. It starts anew with each food. */
export function useServingSelection<Item extends FoodItemResult>(sourceItem: Item) {
  const [selection, setSelection] = useState(() => startWith(sourceItem));
  if (selection.item !== sourceItem) setSelection(goOnWith(sourceItem, selection));
  const { unit, quantityText } = selection;

  // The text is rounded, and a third of a cup must not become less by being looked at.
  const own = sourceItem.serving.quantity;
  const quantity = quantityText === toText(own) ? own : Math.max(parseLocalizedNumber(quantityText, 0), 0);
  const convertedItem = useMemo(
    () =>
      getConvertedFoodItemResult({
        sourceItem,
        selectedServingUnit: unit,
        selectedServingQuantity: quantity,
      }),
    [sourceItem, unit, quantity],
  );
  const cannotConvert = quantity > 0 && !!convertedItem.conversionError;
  useEffect(() => {
    if (!cannotConvert) return;
    const [present, wanted] = [normalizeUnitName(sourceItem.serving.unit), normalizeUnitName(unit)];
    const names = sourceItem.servingUnits.map(({ unitName }) => normalizeUnitName(unitName));
    logger.warn('Macro conversion failed', {
      provider: sourceItem.provider,
      servingUnitsCount: names.length,
      hasSourceUnitMatch: names.includes(present),
      hasDestinationUnitMatch: names.includes(wanted),
      sameNormalizedUnit: present === wanted,
    });
  }, [cannotConvert, sourceItem, unit]);

  return {
    convertedItem,
    unit,
    quantityText,
    isValid: quantity > 0 && !convertedItem.conversionError,
    cannotConvert,
    setUnit: (next: string) => setSelection({ ...selection, unit: next }),
    setQuantityText: (text: string) => setSelection({ ...selection, quantityText: text }),
  };
}
