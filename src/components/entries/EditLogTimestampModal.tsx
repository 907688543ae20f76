import { addDays } from 'date-fns/addDays';
import { clamp } from 'date-fns/clamp';
import { endOfDay } from 'date-fns/endOfDay';
import { memo, useLayoutEffect, useState } from 'react';

import { formattedDurationForExercise, hasDuration } from '@/data/entries/formattedDurationForExercise';
import { isAnyFoodLogType } from '@/data/logs/logTypes';
import { MINUTE_MS } from '@/lib/dateHelper/units';

import { LoggingNonFoodTimeChart } from './LoggingNonFoodTimeChart';
import { LogTimeModal } from './LogTimeModal';
import { TimePickers, type TimePickerSelection } from './TimePickers';

/** Between start and end. */
const SMALLEST_GAP = 5 * MINUTE_MS;

export interface LogTimes {
  timestamp: number;
  endTimestamp?: number;
}

interface EditLogTimestampModalProps {
  timestamp: number;
  endTimestamp?: number | null;
  type: string;
  isVisible: boolean;
  initialPicker?: TimePickerSelection;
  hide: () => void;
  onUpdate: (times: LogTimes) => void;
  isLoading: boolean;
}

/** Meals can be planned for a month, all else for tomorrow. */
const getFutureDays = (type: string) => (isAnyFoodLogType(type) ? 30 : 1);

function getLimits(picker: TimePickerSelection, start: number, end: number | undefined, type: string) {
  if (picker === 'end')
    return { minimumDate: new Date(start + SMALLEST_GAP), maximumDate: addDays(start, 1) };
  return {
    maximumDate: end ? new Date(end - SMALLEST_GAP) : endOfDay(addDays(Date.now(), getFutureDays(type))),
  };
}

const toWholeMinutes = (time: number) => Math.round(time / MINUTE_MS) * MINUTE_MS;

/** Changes when a log was and, where it has a duration, until when. */
export const EditLogTimestampModal = memo(function EditLogTimestampModal({
  timestamp,
  endTimestamp,
  type,
  isVisible,
  initialPicker = 'start',
  hide,
  onUpdate,
  isLoading,
}: EditLogTimestampModalProps) {
  const [start, setStart] = useState(timestamp);
  const [end, setEnd] = useState(endTimestamp ?? undefined);
  const [picker, setPicker] = useState(initialPicker);
  useLayoutEffect(() => {
    if (!isVisible) return;
    setStart(timestamp);
    setEnd(endTimestamp ?? undefined);
    setPicker(initialPicker);
  }, [isVisible, timestamp, endTimestamp, initialPicker]);

  const select = (selection: TimePickerSelection) => {
    if (selection === 'end' && !end) setEnd(start + SMALLEST_GAP);
    setPicker(selection);
  };
  const selectedTime = picker === 'start' ? start : (end ?? start + SMALLEST_GAP);
  const setSelectedTime = (date: Date) => (picker === 'start' ? setStart : setEnd)(date.getTime());
  const limits = getLimits(picker, start, end, type);
  /** The chart knows no limits. */
  const pickOnChart = (date: Date) => {
    const { maximumDate, minimumDate = new Date(0) } = limits;
    setSelectedTime(clamp(date, { start: minimumDate, end: maximumDate }));
  };
  const submit = () =>
    onUpdate({ timestamp: toWholeMinutes(start), ...(end && { endTimestamp: toWholeMinutes(end) }) });

  return (
    <LogTimeModal
      duration={formattedDurationForExercise(type, start, end)}
      Header={
        isVisible && (
          <>
            <LoggingNonFoodTimeChart
              date={new Date(selectedTime)}
              maxFutureDays={getFutureDays(type)}
              setSelectedStartDate={pickOnChart}
            />
            {hasDuration(type) && (
              <TimePickers
                endDate={end ? new Date(end) : undefined}
                onTimeSectionPress={select}
                selectedDateTimePicker={picker}
                startDate={new Date(start)}
              />
            )}
          </>
        )
      }
      isLoading={isLoading}
      isVisible={isVisible}
      onBackdropPress={hide}
      onCancel={hide}
      onDateChange={setSelectedTime}
      onSubmit={submit}
      pickerDate={new Date(selectedTime)}
      {...limits}
    />
  );
});
