/*
 * Renders the real strip with its cells mocked, then asks the store to go to another day and
 * compares the number of cell renders before and after.
 */
import '@test/signedOutPhone';
import { act, render, screen, waitFor } from '@testing-library/react-native';

import { DayHabitLoopItem } from '@/components/calendar/DayHabitLoopItem';
import { DaySliderSelectedDaySharedProvider } from '@/data/selected-day/DaySliderSelectedDaySharedProvider';
import { useDaySliderStore } from '@/data/selected-day/useDaySliderStore';

import { DaySliderComponent } from './DaySliderComponent';

// Draws nothing but records its calls, which makes each render of a cell countable.
jest.mock('@/components/calendar/DayHabitLoopItem', () => ({ DayHabitLoopItem: jest.fn(() => null) }));

test('choosing a day draws no cell anew, and ends the request to go there', async () => {
  render(<DaySliderComponent />, { wrapper: DaySliderSelectedDaySharedProvider });
  await waitFor(() => expect(screen.toJSON()).toBeTruthy());
  // Gives the list time to finish its first cells; late ones would otherwise be counted against
  // the choice.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  const cells = jest.mocked(DayHabitLoopItem).mock.calls.length;
  expect(cells).toBeGreaterThan(0);

  const { setDateToNavigate, sliderDays } = useDaySliderStore.getState();
  act(() => setDateToNavigate(sliderDays[2]!.day));
  await waitFor(() => expect(useDaySliderStore.getState().indexToNavigate).toBe(-1));
  expect(useDaySliderStore.getState().selectedDay).toBe(sliderDays[2]!.day);
  // The selection reaches the cells as a shared value, not as a changed prop.
  expect(jest.mocked(DayHabitLoopItem).mock.calls.length).toBe(cells);
});
