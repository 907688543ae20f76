/*
 * Checks the line of text that describes a food, as a table of foods and expected texts, and then
 * that the plus button of a list item works apart from the item itself.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { NutrientsProvider } from '@/data/gql/enums';

import { foodItemDetails } from './foodItemDetails';
import { FoodItemListItem } from './FoodItemListItem';

/**
 * Net carbs come out as 30 - 4 = 26 in the first row.
 */
const macros = { calories: 250, protein: 12, fat: 9, carbs: 30, saturatedFat: 3, fiber: 4 };
const cup = { quantity: 1, unit: 'cup', massGrams: 240 };
const { Nutritionix, UserFoodItems } = NutrientsProvider;

// Further rows cover fiber above carbs, which gives 0 and not -2; a mass of 0, which drops the
// brackets; and a fat of null, which shows as 0 while absent amounts from Nutritionix are left
// out.
test.each([
  [
    { macros, serving: cup, provider: UserFoodItems },
    '1 cup (240 g)  •  250 cal   12 P   9 F   30 C   3 SF   26 NC',
  ],
  [
    { macros: { carbs: 10, fiber: 12 }, serving: { quantity: 150, unit: 'Grams' }, provider: Nutritionix },
    '150 g  •  10 C   0 NC',
  ],
  [
    {
      macros: { calories: 1234.5 },
      serving: { quantity: 1 / 3, unit: null, massGrams: 0 },
      provider: UserFoodItems,
    },
    '0.3333 serving  •  1,235 cal   0 P   0 F   0 C   0 SF   0 NC',
  ],
  [{ macros: { calories: 52, fat: null }, provider: Nutritionix }, '52 cal   0 F'],
])('tells what is in a food: %j', (food, text) => expect(foodItemDetails(food)).toBe(text));

test('a press on the plus button adds the food and does not open it', () => {
  const [open, add] = [jest.fn(), jest.fn()];
  render(
    <FoodItemListItem
      macros={macros}
      name="Skyr"
      onPress={open}
      onPressPlusButton={add}
      provider={UserFoodItems}
      serving={cup}
    />,
  );
  fireEvent.press(screen.getByLabelText('Add Skyr'));
  expect([open, add].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
  // No delete handler was passed, so no remove button may appear.
  expect(screen.queryByLabelText('Remove Skyr')).toBeNull();
});
