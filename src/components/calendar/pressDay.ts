import type { SharedValue } from 'react-native-reanimated';

import { useCalendarStore } from '@/data/selected-day/useCalendarStore';
import { useDaySliderStore } from '@/data/selected-day/useDaySliderStore';
import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';

/** The strip first has to lay out the days that it was missing. */
const STRIP_GROWS_MS = 300;

function goTo(day: string): void {
  const { derived, setDateToNavigate, addMissingSliderDaysToDate } = useDaySliderStore.getState();
  if (day > derived.earliestDay) return setDateToNavigate(day);
  addMissingSliderDaysToDate(day);
  setTimeout(() => {
    // The member may have chosen another day by now.
    if (useDaySliderStore.getState().selectedDay === day) setDateToNavigate(day);
  }, STRIP_GROWS_MS);
}

/** What a tap on a day does: it selects the day, or gives it to whoever has opened the month to pick one. */
export function pressDay(day: string, selectedDay: SharedValue<string>): void {
  const { isVisible, onDateSelected, setIsVisible } = useCalendarStore.getState();
  if (isVisible && onDateSelected) {
    onDateSelected(day);
  } else {
    // The highlight moves first, and the store follows it.
    if (day <= getTodaysDateFormatted()) selectedDay.set(day);
    goTo(day);
  }
  if (isVisible) void setIsVisible(false);
}
