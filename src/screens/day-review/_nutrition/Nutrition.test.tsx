import { fireEvent, render, screen } from '@testing-library/react-native';

import { getTotalMacros } from '@/lib/macros/macroArithmetic';
import { sampleEntry } from '@test/sampleEntry';

import { Nutrition } from './Nutrition';

const mockNavigate = jest.fn();
jest.mock('@/navigation/core/useInstrumentedNavigation', () => ({
  useInstrumentedNavigation: () => ({ navigate: mockNavigate }),
}));
jest.mock('./FoodLog', () => ({ FoodLog: () => null }));
jest.mock('@/components/food/NutritionOverview', () => ({ NutritionOverview: () => null }));

test('a meal that seems to be missing can be added for its time', () => {
  const entry = sampleEntry({});
  const { timestamp } = entry;
  const meal = { logId: entry.id, timestamp, isLegacyType: false, entry, items: [] };
  render(
    <Nutrition
      data={{
        macros: getTotalMacros([]),
        foodLogsWithFoodItems: [meal],
        glucoseAnomalies: null,
        reminders: [{ isReminder: true, timestamp: timestamp - 1 }],
        load: { isPending: false, isLoadingError: false, refetch: () => undefined },
      }}
    />,
  );
  fireEvent.press(screen.getByText('ADD A MEAL', { includeHiddenElements: true }));
  expect(mockNavigate).toHaveBeenCalledWith('LoggingWithMacros', {
    timestamp: timestamp - 1,
    source: 'day_review',
  });
});
