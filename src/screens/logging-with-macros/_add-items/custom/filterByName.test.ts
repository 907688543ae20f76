/*
 * Checks that case, spare spaces and word order do not matter, and that an empty query keeps all
 * foods.
 */
import { filterByName } from './filterByName';

const FOODS = ['Greek Yogurt Bowl', 'Greek Salad', 'Yogurt, Greek Style'].map((displayName) => ({
  displayName,
}));

// The second query splits into 'greek' and 'yog', so 'Greek Salad' drops out.
it.each([
  { query: '', found: ['Greek Yogurt Bowl', 'Greek Salad', 'Yogurt, Greek Style'] },
  { query: '  greek  YOG ', found: ['Greek Yogurt Bowl', 'Yogurt, Greek Style'] },
  { query: 'soup', found: [] },
])('finds $found for "$query"', ({ query, found }) => {
  expect(filterByName(FOODS, query).map(({ displayName }) => displayName)).toEqual(found);
});
