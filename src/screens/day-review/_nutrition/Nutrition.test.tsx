/*
 * Checks which timestamp the two ways of adding a meal pass to the logging screen. Navigation is
 * replaced by a mock, and the cards that play no part are replaced by empty ones.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { getTotalMacros } from '@/lib/macros/macroArithmetic';
import { sampleEntry } from '@test/sampleEntry';

import { Nutrition } from './Nutrition';

/**
 * Jest lifts its mock calls above the imports and lets their factories use outer variables only if
 * the name begins with "mock".
 */
const mockNavigate = jest.fn();
jest.mock('@/navigation/core/useInstrumentedNavigation', () => ({
  useInstrumentedNavigation: () => ({ navigate: mockNavigate }),
}));
jest.mock('./FoodLog', () => ({ FoodLog: () => null }));
jest.mock('@/components/food/NutritionOverview', () => ({ NutritionOverview: () => null }));

const load = { isPending: false, isLoadingError: false, refetch: () => undefined };
/**
 * An empty list with a finished load leads to the prompt instead of the skeleton.
 */
const noMeals = { macros: getTotalMacros([]), foodLogsWithFoodItems: [], glucoseAnomalies: null, load };

test('a meal of a day without any is logged for that day, not for now', () => {
  render(<Nutrition data={noMeals} date="2025-06-18" />);
  fireEvent.press(screen.getByText('LOG NOW', { includeHiddenElements: true }));
  // Without a zone the text is read as local time, so noon is expected in whatever zone the test
  // runs.
  expect(mockNavigate).toHaveBeenCalledWith('LoggingWithMacros', {
    timestamp: new Date('2025-06-18T12:00').getTime(),
    source: 'day_review',
  });
});

test('a meal that seems to be missing can be added for its time', () => {
  const entry = sampleEntry({});
  const { timestamp } = entry;
  const meal = { logId: entry.id, timestamp, isLegacyType: false, entry, items: [] };
  render(
    <Nutrition
      data={{
        ...noMeals,
        foodLogsWithFoodItems: [meal],
        reminders: [{ isReminder: true, timestamp: timestamp - 1 }],
      }}
      date="2025-06-18"
    />,
  );
  // One millisecond earlier than the meal, the reminder sorts before it.
  fireEvent.press(screen.getByText('ADD A MEAL', { includeHiddenElements: true }));
  expect(mockNavigate).toHaveBeenCalledWith('LoggingWithMacros', {
    timestamp: timestamp - 1,
    source: 'day_review',
  });
});
