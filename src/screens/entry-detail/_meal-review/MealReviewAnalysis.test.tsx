/*
 * Renders the analysis card with loaded foods and with foods that failed to load, and checks the
 * figures that the member would read.
 */
import { render, screen } from '@testing-library/react-native';

import { buildFoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { sampleEntry } from '@test/sampleEntry';
import { sampleFoodItem } from '@test/sampleFoodItem';

import { MealReviewAnalysis } from './MealReviewAnalysis';

// The card is rendered without a navigation container, so the hook is replaced while the rest of
// the library stays real.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: jest.fn() }),
}));

const entry = sampleEntry();

test('two apples stand in the table as they count in the total', () => {
  // The second apple needs its own id because the table keys its rows by it. Its missing mass must
  // not cost it its calories: 95 + 95 = 190.
  const items = [sampleFoodItem(), sampleFoodItem({ foodItemId: 'other', massGrams: null })];
  const meal = buildFoodLogWithFoodItems({ log: entry, items });
  render(<MealReviewAnalysis entry={entry} foodLogWithFoodItems={meal} hasFailed={false} />);
  screen.getByText('190');
  expect(screen.getAllByLabelText(/^Apple \((182|--) g\): Calories 95, /)).toHaveLength(2);
});

test('a meal whose foods could not be loaded has no calories rather than 0', () => {
  render(<MealReviewAnalysis entry={entry} foodLogWithFoodItems={null} hasFailed />);
  // This query throws when nothing matches, so it is a check in itself.
  screen.getByText(/could not be loaded/);
  expect(screen.queryByText('0')).toBeNull();
});
