/*
 * Checks the conversion of a food to another serving against one base food, from which each row
 * differs in a few fields. The rows cover both paths of the converter: scaling by quantity when
 * the unit stays the same, and scaling by weight when it changes. The match is partial, so a row
 * names just the fields that matter to it.
 */
import type { FoodItemResult } from '@/data/foodItems/FoodItemResult';
import { mapBackendFoodItemToUIFoodItem } from '@/data/foodItems/mapBackendFoodItemToUIFoodItem';
import { sampleFoodItem } from '@test/sampleFoodItem';

import { getConvertedFoodItemResult } from './getConvertedFoodItemResult';

/**
 * The listed weight of a cup (250) differs from the serving's own (240) on purpose: 1.5 cups must
 * come out as 240 * 1.5 = 360 g, not 375.
 */
const milk: FoodItemResult = {
  ...mapBackendFoodItemToUIFoodItem({ backendFoodItem: sampleFoodItem(), isForDifferentLog: false }),
  macros: { calories: 120, protein: 8, fiber: null },
  serving: { quantity: 1, unit: 'cup', massGrams: 240 },
  servingUnits: [
    { unitName: 'Cup ', value: 250 },
    { unitName: 'g', value: 1 },
  ],
};
/**
 * Two of a unit that milk doesn't list, with no weight, so no grams can be found for it.
 */
const slice = { quantity: 2, unit: 'slice' };

// One gram gives 0.5000004 calories, not 0.5, because the ratio 1 / 240 is first rounded to
// 0.00416667. Scaling turns the unknown fiber into 0, while an unchanged amount returns the macros
// untouched, with fiber still null.
test.each<[string, Partial<FoodItemResult>, string, number, object]>([
  [
    'one gram',
    {},
    'g',
    1,
    {
      serving: { quantity: 1, unit: 'g', massGrams: 1 },
      macros: { calories: 0.5000004, protein: 0.03333336, fiber: 0 },
    },
  ],
  ['all its grams', {}, 'g', 240, { macros: { calories: 120, protein: 8, fiber: 0 } }],
  [
    'its own unit written otherwise, by its own weight',
    {},
    'Cup ',
    1.5,
    {
      serving: { quantity: 1.5, unit: 'Cup ', massGrams: 360 },
      macros: { calories: 180, protein: 12, fiber: 0 },
    },
  ],
  ['the same serving', {}, 'cup', 1, { macros: milk.macros }],
  [
    'a serving without a weight',
    { serving: slice },
    'slice',
    1,
    { serving: { quantity: 1, unit: 'slice' }, macros: { calories: 60, protein: 4, fiber: 0 } },
  ],
  [
    'a serving whose weight nobody knows',
    { serving: slice, servingUnits: [{ unitName: 'slice', value: 1 }] },
    'slice',
    1,
    { serving: { quantity: 1, unit: 'slice', massGrams: undefined } },
  ],
  [
    'two of what is served by none',
    { serving: { quantity: 0, unit: 'slice' } },
    'slice',
    2,
    { macros: { calories: 240, protein: 16, fiber: 0 } },
  ],
  [
    'as many grams as it has millilitres',
    { serving: { quantity: 100, unit: 'ml', massGrams: 100 } },
    'g',
    100,
    { serving: { quantity: 100, unit: 'g', massGrams: 100 }, macros: milk.macros },
  ],
  [
    'grams of a serving without a weight',
    { serving: slice },
    'g',
    10,
    { serving: slice, macros: milk.macros, conversionError: 'unit_not_convertible' },
  ],
])('converts to %s', (_, changes, selectedServingUnit, selectedServingQuantity, expected) =>
  expect(
    getConvertedFoodItemResult({
      sourceItem: { ...milk, ...changes },
      selectedServingUnit,
      selectedServingQuantity,
    }),
  ).toMatchObject(expected),
);
