/*
 * Checks what happens to a chosen serving when the hook gets another food object. The same food
 * keeps its amount while its unit is still served; a lost unit or another id starts from the
 * food's own serving.
 */
import { renderHook } from '@testing-library/react-native';

import type { FoodItemResult } from '@/data/foodItems/FoodItemResult';
import { mapUserFoodItemToFoodItemResult } from '@/data/foodItems/userFoods';
import { sampleUserFood } from '@test/sampleUserFood';

import { useServingSelection } from './useServingSelection';

const bread = (id: string, fields = {}): FoodItemResult => ({
  ...mapUserFoodItemToFoodItemResult(sampleUserFood({ quantity: 1, massGrams: 30, ...fields })),
  id,
});

test('a food that is changed while its details are open keeps the amount, as long as it has the unit', () => {
  const eaten = bread('eaten');
  eaten.serving = { ...eaten.serving, quantity: 3, massGrams: 90 };
  const { rerender, result } = renderHook(useServingSelection<FoodItemResult>, { initialProps: eaten });

  // The form's version is one slice of 30 g with 100 calories, so the kept three slices make 300
  // calories and 90 g.
  rerender(bread('eaten', { macros: { calories: 100 } }));
  expect(result.current.convertedItem).toMatchObject({
    macros: { calories: 300 },
    serving: { quantity: 3, unit: 'slice', massGrams: 90 },
  });
  rerender(bread('eaten', { unit: 'loaf' }));
  expect(result.current.convertedItem.serving).toMatchObject({ quantity: 1, unit: 'loaf' });
  result.current.setQuantityText('7');
  rerender(bread('another'));
  expect(result.current.quantityText).toBe('1');
});
