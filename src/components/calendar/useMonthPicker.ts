import { useSharedValue } from 'react-native-reanimated';

import { useCalendarStore } from '@/data/selected-day/useCalendarStore';

/** Lets a screen with its own `TideraCalendar` have a "yyyy-MM-dd" day picked there. Today's own day stays as it is. */
export function useMonthPicker(selectedDate: string, onDateChange: (day: string) => void) {
  const selectedDay = useSharedValue(selectedDate);
  const change = (day: string) => {
    selectedDay.set(day);
    onDateChange(day);
  };
  const openMonth = () => {
    const { setIsVisible, setOnDateSelected } = useCalendarStore.getState();
    setOnDateSelected(change);
    change(selectedDate);
    void setIsVisible(true, selectedDate);
  };
  return { selectedDay, change, openMonth };
}
