import { useSharedValue } from 'react-native-reanimated';

import { useCalendarStore } from '@/data/selected-day/useCalendarStore';
import { DateSelector } from '@/design-system/inputs/DateSelector';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';

import { TideraCalendar } from './TideraCalendar';

interface CalendarButtonProps {
  /** "yyyy-MM-dd" */
  selectedDate: string;
  onDateChange: (day: string) => void;
}

/** Picks a day for one screen, by a step or in the month. Today's own day stays as it is. */
export function CalendarButton({ selectedDate, onDateChange }: CalendarButtonProps) {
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
  return (
    <>
      <DateSelector
        date={selectedDate}
        onGoToNextDay={() => change(shiftClientDate(selectedDate, 1))}
        onGoToPreviousDay={() => change(shiftClientDate(selectedDate, -1))}
        onPressDate={openMonth}
      />
      <TideraCalendar selectedDay={selectedDay} />
    </>
  );
}
