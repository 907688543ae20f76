import { DateSelector } from '@/design-system/inputs/DateSelector';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';

import { TideraCalendar } from './TideraCalendar';
import { useMonthPicker } from './useMonthPicker';

interface CalendarButtonProps {
  /** "yyyy-MM-dd" */
  selectedDate: string;
  onDateChange: (day: string) => void;
}

/** Picks a day for one screen, by a step or in the month. Today's own day stays as it is. */
export function CalendarButton({ selectedDate, onDateChange }: CalendarButtonProps) {
  const { selectedDay, change, openMonth } = useMonthPicker(selectedDate, onDateChange);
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
