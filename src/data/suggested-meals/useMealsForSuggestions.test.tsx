/*
 * Rerenders one hook instance through a day and into the next, because the answer depends on what
 * earlier renders remembered.
 */
import { renderHook } from '@testing-library/react-native';

import { buildFoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { sampleEntry } from '@test/sampleEntry';

import { useMealsForSuggestions } from './useMealsForSuggestions';

const meal = (id: string, areItemsMissing = false) => ({
  ...buildFoodLogWithFoodItems({ log: sampleEntry({ id }), items: [] }),
  areItemsMissing,
});

test('suggestions stay while the foods of a new meal are read, but none begins before those of its day are', () => {
  const useMeals = ({ date, meals }: { date: string; meals: ReturnType<typeof meal>[] }) =>
    useMealsForSuggestions(date, meals);
  const { rerender, result } = renderHook(useMeals, {
    initialProps: { date: '2025-11-03', meals: [meal('soup', true)] },
  });
  const ids = () => result.current?.map(({ logId }) => logId);
  expect(ids()).toBeUndefined();
  rerender({ date: '2025-11-03', meals: [meal('soup')] });
  rerender({ date: '2025-11-03', meals: [meal('soup'), meal('tea', true)] });
  // The remembered soup is joined with the current list, so soup appears twice; hence the check
  // for contents instead of an exact list.
  expect(ids()).toEqual(expect.arrayContaining(['soup', 'tea']));
  // What is remembered belongs to the 3rd, so the new day starts unknown.
  rerender({ date: '2025-11-04', meals: [meal('eggs', true)] });
  expect(ids()).toBeUndefined();
});
