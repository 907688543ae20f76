/*
 * Renders the content of a day with sample meals and checks the filter, the opening of meals and
 * the notice of a running analysis. Navigation and the alert are mocked, so a press can be judged
 * by the calls it leaves behind. Later states of the day are played by rendering the same tree
 * again with other meals, which keeps the component's own state.
 */
import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen } from '@testing-library/react-native';

import { queryClient } from '@/data/backend/queryClient';
import { buildFoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { getTotalMacros } from '@/lib/macros/macroArithmetic';
import { alert } from '@/platform/alert';
import { sampleEntry } from '@test/sampleEntry';
import { sampleFoodItem } from '@test/sampleFoodItem';

import { DailyFoodLogsContent } from './DailyFoodLogsContent';

jest.mock('@/platform/alert');
/**
 * Jest lifts mock factories above the imports and lets them refer to outer variables only if the
 * name starts with "mock".
 */
const mockOpenMeal = jest.fn();
jest.mock('@/navigation/core/useNavigateToLogging', () => ({
  ...jest.requireActual('@/navigation/core/useNavigateToLogging'),
  // The inner function reads mockOpenMeal when a component renders. Read directly in the factory,
  // it could be reached before it is assigned.
  useNavigateToLogging: () => mockOpenMeal,
}));

/**
 * The title doubles as the log's id and as the prefix of the food's id, so meals on one page need
 * different titles.
 */
const meal = (title: string, machineState = 'COMPLETE', id = title) =>
  buildFoodLogWithFoodItems({
    log: sampleEntry({ id, title, machineState }),
    items: [sampleFoodItem({ foodItemId: `${title}-apple` })],
  });

const page = (meals: ReturnType<typeof meal>[]) => (
  <QueryClientProvider client={queryClient}>
    <NavigationContainer>
      <DailyFoodLogsContent
        date="2025-11-03"
        foodLogsWithFoodItems={meals}
        isLoading={false}
        macros={{
          data: getTotalMacros(meals.flatMap(({ items }) => items.map(({ macros }) => macros))),
          isPending: false,
          isLoadingError: false,
          refetch: () => {},
        }}
      />
    </NavigationContainer>
  </QueryClientProvider>
);

test('the filter shows what waits for a review, over the totals of the whole day, and goes with the last of it', () => {
  const { rerender } = render(page([meal('Lunch'), meal('Eggs', 'UNREVIEWED'), meal('Soup')]));
  screen.getByText('3 Meals');
  fireEvent.press(screen.getByText('Unreviewed only'));
  screen.getByText('1 of 3 Meals');
  expect(screen.queryByText('Lunch')).toBeNull();
  screen.getByText('Eggs');
  // Each of the three meals holds the same food, so 285 is 3 × 95. The filtered list alone would
  // give 95.
  screen.getByText('285');

  // Eggs is reviewed while the filter is still on. All meals must come back, as the button to
  // switch it off is gone.
  rerender(page([meal('Lunch'), meal('Eggs'), meal('Soup')]));
  screen.getByText('3 Meals');
  expect(screen.queryByText('Unreviewed only')).toBeNull();
  rerender(page([meal('Lunch', 'UNREVIEWED')]));
  screen.getByText('1 Meal');
  rerender(page([]));
  screen.getByText('No Meals');
});

test('a meal opens whole or at one of its foods, but not while it is analysed', () => {
  const lunch = meal('Lunch');
  const { rerender } = render(page([lunch]));
  fireEvent.press(screen.getByText('Apple'));
  fireEvent.press(screen.getByText('Lunch'));
  // The food was pressed first, so its id comes before the null of the whole meal.
  expect(mockOpenMeal.mock.calls.map(([{ existingData }]) => existingData)).toEqual([
    { logWithMacros: lunch, focusedFoodItemId: 'Lunch-apple' },
    { logWithMacros: lunch, focusedFoodItemId: null },
  ]);

  rerender(page([meal('Lunch', 'ANALYZING')]));
  fireEvent.press(screen.getByText('Apple'));
  fireEvent.press(screen.getByText('Lunch'));
  // Still the two calls from before the analysis.
  expect(mockOpenMeal).toHaveBeenCalledTimes(2);
  // One alert for each press, so a press on a food does not reach the card as well.
  expect(jest.mocked(alert).mock.calls.map(([title]) => title)).toEqual(['Analyzing', 'Analyzing']);
});

test('a meal is said to be analysed once the backend has it', () => {
  // Only the id differs between the two renders, so it alone decides whether the notice appears.
  const { rerender } = render(page([meal('Lunch', 'ANALYZING', 'temp-1')]));
  screen.getByText('Lunch');
  expect(screen.queryByText(/AI is busy/)).toBeNull();
  rerender(page([meal('Lunch', 'ANALYZING', 'log-1')]));
  screen.getByText(/AI is busy/);
});
