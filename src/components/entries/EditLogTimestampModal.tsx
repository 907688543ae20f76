/*
 * Edits the start and the end of a log, one at a time. The times from which an edit starts are
 * kept apart from the raw pick, and what is shown is derived from both on each render. Switching
 * between start and end turns the result so far into the new starting point. On submit the chart
 * is asked once more for its position before the times are handed over.
 */
import { addDays } from 'date-fns/addDays';
import { clamp } from 'date-fns/clamp';
import { endOfDay } from 'date-fns/endOfDay';
import { memo, useLayoutEffect, useRef, useState } from 'react';

import { formattedDurationForExercise, hasDuration } from '@/data/entries/formattedDurationForExercise';
import { getEndLimits, type LogTimes, moveStartOfLog, SHORTEST_LOG } from '@/data/entries/logTimes';
import { isAnyFoodLogType } from '@/data/logs/logTypes';
import { toWholeMinute } from '@/lib/dateHelper/toWholeMinute';

import { LoggingNonFoodTimeChart, type TimeChartHandle } from './LoggingNonFoodTimeChart';
import { LogTimeModal } from './LogTimeModal';
import { TimePickers, type TimePickerSelection } from './TimePickers';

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

/**
 * An end that is null, undefined or 0 becomes the start plus the shortest length, so that the end
 * picker has a time to show.
 */
const withEnd = (times: LogTimes): LogTimes =>
  times.endTimestamp ? times : { ...times, endTimestamp: times.timestamp + SHORTEST_LOG };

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
  const [before, setBefore] = useState<LogTimes>({ timestamp, endTimestamp });
  const [picker, setPicker] = useState(initialPicker);
  // Undefined until something is picked. Until then the stored times pass through as they are,
  // without rounding.
  const [picked, setPicked] = useState<number>();
  // Starts afresh at each opening and when the log's times change while it is open. As a layout
  // effect it runs before painting, so the previous edit does not flash up. While hidden, nothing
  // is reset.
  useLayoutEffect(() => {
    if (!isVisible) return;
    const stored = { timestamp, endTimestamp };
    setBefore(initialPicker === 'end' ? withEnd(stored) : stored);
    setPicker(initialPicker);
    setPicked(undefined);
  }, [isVisible, timestamp, endTimestamp, initialPicker]);

  const change = (time: number): LogTimes =>
    picker === 'start' ? moveStartOfLog(type, before, time) : { ...before, endTimestamp: time };
  // Day and hour are changed one after the other. Where the log ends depends on the time it has come to, not on the way.
  const timesAt = (time?: number) => (time === undefined ? before : change(toWholeMinute(time)));
  const shown = timesAt(picked);
  const { endTimestamp: end, timestamp: start } = shown;
  // The pickers get the raw pick, while the log's times are cut to the whole minute.
  const selectedTime = new Date(picked ?? (picker === 'end' && end ? end : start));
  // On 20 May a workout can start until the end of 21 May, a meal until the end of 19 June. The
  // limits of an end follow from the start shown.
  const limits =
    picker === 'end'
      ? getEndLimits(start)
      : { minimumDate: undefined, maximumDate: endOfDay(addDays(Date.now(), getFutureDays(type))) };
  /** The chart knows no limits. */
  const withinLimits = (date: Date) => {
    // A start has no lower limit, but clamp needs both bounds, so 1970 stands in.
    const { maximumDate, minimumDate = new Date(0) } = limits;
    return clamp(date, { start: minimumDate, end: maximumDate }).getTime();
  };
  const chart = useRef<TimeChartHandle>(null);
  // A position reported by the chart wins over the last pick. With no chart mounted, or none
  // reported, the times shown are used.
  const readTimes = () => {
    const moved = chart.current?.getMoved();
    return moved ? timesAt(withinLimits(moved)) : shown;
  };
  const select = (selection: TimePickerSelection) => {
    if (selection === picker) return;
    // Read before the picker changes, since both the meaning of a pick and its limits depend on
    // it.
    const times = readTimes();
    setBefore(selection === 'end' ? withEnd(times) : times);
    setPicker(selection);
    // A pick left over from the start would otherwise be taken for the end.
    setPicked(undefined);
  };

  return (
    <LogTimeModal
      duration={formattedDurationForExercise(type, start, end)}
      Header={
        isVisible && (
          <>
            <LoggingNonFoodTimeChart
              date={selectedTime}
              maxFutureDays={getFutureDays(type)}
              ref={chart}
              setSelectedStartDate={(date) => setPicked(withinLimits(date))}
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
      onDateChange={(date) => setPicked(date.getTime())}
      onSubmit={() => onUpdate(readTimes())}
      pickerDate={selectedTime}
      {...limits}
    />
  );
});
