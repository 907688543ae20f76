/*
 * Presses the card of one meal before and after its analysis, and checks that the first press only
 * warns while the second opens the logging flow.
 */
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';

import { alert } from '@/platform/alert';
import { sampleEntry } from '@test/sampleEntry';

import { MealReviewBasicInfo } from './MealReviewBasicInfo';

jest.mock('@/platform/alert');
/**
 * The name has to begin with "mock": Jest lifts the mock factories above the imports and lets them
 * use only such outer variables.
 */
const mockOpen = jest.fn();
jest.mock('@/navigation/core/useNavigateToLogging', () => ({ useNavigateToLogging: () => mockOpen }));

test('a meal opens to be changed, but not while AI would write over the changes', () => {
  const page = (machineState: string) => (
    <NavigationContainer>
      <MealReviewBasicInfo entry={sampleEntry({ title: 'Soup', machineState })} foodLogWithFoodItems={null} />
    </NavigationContainer>
  );
  const { rerender } = render(page('ANALYZING'));
  fireEvent.press(screen.getByText('Soup'));
  expect(mockOpen).not.toHaveBeenCalled();
  expect(alert).toHaveBeenCalledWith('Analyzing', expect.stringContaining('before editing'));
  // The same tree is rendered again, so the press handler must follow the new state of the entry.
  // Calls add up in the mock, which is why its silence is checked before this step.
  rerender(page('COMPLETE'));
  fireEvent.press(screen.getByText('Soup'));
  expect(mockOpen).toHaveBeenCalledWith(expect.objectContaining({ source: 'meal_review' }));
});
