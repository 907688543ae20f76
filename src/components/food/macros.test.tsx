/*
 * Checks the tile widths by their numbers, and the two components through the texts and
 * accessibility labels that they render.
 */
import { fireEvent, render, screen, within } from '@testing-library/react-native';

import { MacrosSummary } from './MacrosSummary';
import { NutritionOverview } from './NutritionOverview';
import { ratioWidths } from './ratioWidths';

const macros = { calories: 400, protein: 20, fat: 20, carbs: 35, fiber: 5, saturatedFat: 4 };

// For [5, 21, 74] and 20 the raised widths are 20, 21 and 74, which is 15 too much. The last two
// give that up by their shares of 95, so 21 shrinks to 17.7 and ends below the minimum.
test.each([
  [[5, 15, 80], 15, [15, 15, 70]],
  [[5, 21, 74], 20, [20, 17.7, 62.3]],
  [[0, 0, 0], 15, [33.3, 33.3, 33.3]],
])('makes room for %j', (percentages, minimum, widths) =>
  expect(ratioWidths(percentages, minimum).map((width) => Math.round(width * 10) / 10)).toEqual(widths),
);

test('one press turns the tiles to percent, but for calories and fiber', () => {
  render(<NutritionOverview mode="compact" overview={{ macros }} />);
  const shown = () =>
    ['Calories', 'Protein', 'Fat', 'Carbs', 'Saturated Fat', 'Sugar', 'Fiber', 'Net Carbs'].map(
      (name) => screen.getByLabelText(new RegExp(`^${name}: `)).props.accessibilityLabel.split(': ')[1],
    );
  expect(shown()).toEqual(['400', '20 g', '20 g', '35 g', '4 g', '0 g', '5 g', '30 g']);
  fireEvent.press(screen.getByLabelText('Sugar: 0 g'));
  // 20 g of fat are 180 of 400 kcal, thus 45 %. Net carbs are 35 - 5 = 30 g, or 120 kcal, thus 30
  // %.
  expect(shown()).toEqual(['400', '20 %', '45 %', '35 %', '9 %', '0 %', '5 g', '30 %']);
});

test('keeps the names in place while the numbers load', () => {
  render(<MacrosSummary type="tiled" />);
  expect(within(screen.getByLabelText('Fat')).getByText('Fat')).toBeVisible();
  expect(screen.queryByLabelText(/\d/)).toBeNull();
});

test('says 0 for a nutrient that nobody knows', () => {
  render(<MacrosSummary macros={{ calories: 1234.6 }} type="minimal-core-only" />);
  const texts = ['1,235', 'Calories', 'Prot', 'Protein', 'Fat', 'Sat fat', 'Carbs', 'Fiber'];
  // Six of the eight texts must be there, each once, as `queryByText` throws on a double match.
  expect(texts.filter((text) => screen.queryByText(text))).toHaveLength(6);
  expect(screen.getAllByText('0')).toHaveLength(4);
});
