/*
 * Checks the sums behind the habits preview with the real store, while the goal and the day's
 * value are fixed by mocks. Each test loads a saved meal of 600 calories before it renders the
 * hook.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { buildFoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { HOUR_MS } from '@/lib/dateHelper/units';
import { sampleEntry } from '@test/sampleEntry';
import { sampleFoodItem } from '@test/sampleFoodItem';

import { useHabitsPreview } from './useHabitsPreview';

jest.mock('@/data/habit-targets/useHabits', () => ({
  useHabits: () => ({ data: [{ metricType: 'total_calories', targetValue: 2000 }] }),
}));
// The same 1500 for whichever date is asked, so a changed result comes from the meal and not from
// the day.
jest.mock('@/data/day-metrics/useValuesForMetrics', () => ({
  useValuesForMetrics: () => ({ total_calories: 1500 }),
}));

test('a saved meal counts once in its day, and joins the one to which it is moved', () => {
  const items = [sampleFoodItem({ macros: { calories: 600 } })];
  const logWithMacros = buildFoodLogWithFoodItems({ log: sampleEntry(), items });
  const { setExistingData, updateLogTimestamp } = useLoggingWithMacrosState.getState();
  setExistingData({ logWithMacros });
  const { result } = renderHook(() => useHabitsPreview());
  // The 1500 already hold the saved meal: 1500 - 600 + 600 = 1500.
  expect(result.current).toMatchObject([{ updatedActual: 1500 }]);

  const timestamp = logWithMacros.timestamp - 24 * HOUR_MS;
  act(() => updateLogTimestamp({ timestamp, changedViaTimePicker: true }));
  // The new day does not hold the meal yet, so nothing is taken off: 1500 + 600 = 2100.
  expect(result.current).toMatchObject([{ updatedActual: 2100 }]);
});

test('a food that takes the place of another counts instead of it', () => {
  const items = [sampleFoodItem({ macros: { calories: 600 } })];
  const { openFoodItemDetails, setExistingData } = useLoggingWithMacrosState.getState();
  setExistingData({ logWithMacros: buildFoodLogWithFoodItems({ log: sampleEntry(), items }) });
  const [replaced] = useLoggingWithMacrosState.getState().logFoodItems;
  const other = { ...replaced!, id: 'other' };
  void openFoodItemDetails('logFoodItems', other, 'test', { replacesItemId: replaced!.id });
  const { result } = renderHook(() => useHabitsPreview({ calories: 200 }));
  // The previewed 200 stand in for the 600 of the replaced item: 1500 - 600 + 600 + (200 - 600) =
  // 1100.
  expect(result.current).toMatchObject([{ updatedActual: 1100 }]);
});
