/*
 * Checks what a press on a day does: it goes to a waiting picker, closes the month without a
 * change, or moves the selection. Each press mounts a fresh cell, and the results are read from
 * the calendar's store, the strip's store and the cell's shared value. The stores outlive the
 * single test, so what one leaves behind can reach the next.
 */
import '@test/signedOutPhone';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';

import { toSliderDay } from '@/data/selected-day/SliderDay';
import { useCalendarStore } from '@/data/selected-day/useCalendarStore';
import { useDaySliderStore } from '@/data/selected-day/useDaySliderStore';
import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';

import { DayItem } from './DayItem';

const today = getTodaysDateFormatted();
const inDays = (days: number) => shiftClientDate(today, days);
const strip = useDaySliderStore.getState;
/**
 * A shared value has to be made by a hook inside a component. The cell hands it out here, so a
 * test can still read it after the cell is gone.
 */
let selectedDay: SharedValue<string>;

function Cell({ day }: { day: string }) {
  const value = useSharedValue(today);
  useEffect(() => {
    selectedDay = value;
  });
  return <DayItem item={toSliderDay(day, null, [])} selectedDay={value} shouldShowScore />;
}
const press = (day: string) => {
  const { unmount } = render(<Cell day={day} />);
  fireEvent.press(screen.root);
  unmount();
};

// Puts only the strip back to today. The calendar's store keeps its state, so a test that depends
// on it sets it first.
beforeEach(() => strip().setDateToNavigate(today));

test('whoever picks a day in the month gets any day, and only while the month is on view', () => {
  const picked: string[] = [];
  useCalendarStore.setState({ isVisible: true, onDateSelected: (day) => picked.push(day) });
  press(inDays(3));
  expect([picked, strip().selectedDay]).toEqual([[inDays(3)], today]);
  expect(useCalendarStore.getState().isVisible).toBe(false);

  // The first pick has closed the month, so this press no longer reaches the picker: its count
  // stays at 1 and the strip's own selection moves instead.
  press(inDays(-2));
  expect([picked.length, strip().selectedDay, strip().indexToNavigate]).toEqual([1, inDays(-2), 2]);
});

test('a day to come closes the month and leaves the selection', () => {
  useCalendarStore.setState({ isVisible: true, onDateSelected: undefined });
  press(inDays(1));
  expect([useCalendarStore.getState().isVisible, strip().selectedDay, selectedDay.value]).toEqual([
    false,
    today,
    today,
  ]);
});

test('a day before the oldest of the strip is selected at once, and the strip follows', () => {
  // Fake timers hold the strip's later step back, so the state in between can be checked.
  jest.useFakeTimers();
  // Forty days before the earliest day the strip holds, so it has no cell for this one yet.
  const old = shiftClientDate(strip().derived.earliestDay, -40);
  press(old);
  expect(selectedDay.value).toBe(old);
  strip().setSelectedDay(old); // as the animated value's follower does
  // The day is not among the strip's days at this point, hence -1. Once 300 ms have passed, the
  // index must point to it.
  expect(strip().indexToNavigate).toBe(-1);
  act(() => jest.advanceTimersByTime(300));
  expect(strip().sliderDays[strip().indexToNavigate]?.day).toBe(old);
  jest.useRealTimers();
});
