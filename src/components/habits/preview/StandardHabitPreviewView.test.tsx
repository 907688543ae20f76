/*
 * Checks how the preview orders its habits by measured width, and when it may change that order.
 * Layout events are sent by hand, because no real layout happens in the test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import type { HabitPreview } from './habitPreview';
import { StandardHabitPreviewView } from './StandardHabitPreviewView';

const HABITS: HabitPreview[] = [
  { metric: 'total_calories', goal: 2000, updatedActual: 1234 },
  { metric: 'total_protein', goal: 120, updatedActual: 45 },
];

// Must precede the render, so that the timers the view starts are the fake ones.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('puts the narrow habits first, at once while they appear and later when their widths rest', () => {
  render(<StandardHabitPreviewView items={HABITS} />);
  const texts = () => screen.getAllByText(/ \/ /).map(({ props }) => props.children);
  const measure = (text: string, width: number) =>
    fireEvent(screen.getByText(text), 'layout', { nativeEvent: { layout: { width } } });
  // The unit follows a no-break space, which the expected texts have to contain exactly.
  const [calories, protein] = ['1,234 / 2,000\u00a0cal', '45 / 120\u00a0g'];
  expect(texts()).toEqual([calories, protein]);
  measure(calories, 150);
  measure(protein, 100);
  expect(texts()).toEqual([protein, calories]);

  // Protein becomes wider than the 150 of calories, but its second change to 170 starts the wait
  // anew. 500 ms after it the old order still stands, though 1000 ms have passed since the first
  // change; at 600 ms the new one is there.
  act(() => jest.advanceTimersByTime(100));
  measure(protein, 160);
  act(() => jest.advanceTimersByTime(500));
  measure(protein, 170);
  act(() => jest.advanceTimersByTime(500));
  expect(texts()).toEqual([protein, calories]);
  act(() => jest.advanceTimersByTime(100));
  expect(texts()).toEqual([calories, protein]);
});
