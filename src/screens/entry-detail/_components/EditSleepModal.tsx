import { addDays } from 'date-fns/addDays';
import { isSameDay } from 'date-fns/isSameDay';
import { memo, useState } from 'react';

import { LogTimeModal } from '@/components/entries/LogTimeModal';
import { TimePickers, type TimePickerSelection } from '@/components/entries/TimePickers';
import { useAddOrEditLog } from '@/components/entries/useAddOrEditLog';
import { formatEntryDuration, getEntryMinutes } from '@/data/entries/entryTexts';
import { type LogTimes, moveEnd, moveStart } from '@/data/entries/logTimes';
import type { UiEntry } from '@/data/entries/UiEntry';
import { HOUR_MS } from '@/lib/dateHelper/units';

interface EditSleepModalProps {
  entry: UiEntry;
  isVisible: boolean;
  onHide: () => void;
}

const HALF_DAY_MS = 12 * HOUR_MS;

function withChanges(entry: UiEntry, changes: Partial<LogTimes>) {
  const { timestamp } = { ...entry, ...changes };
  return { timestamp, endTimestamp: changes.endTimestamp ?? entry.endTimestamp ?? timestamp };
}
type NightTimes = ReturnType<typeof withChanges>;

/**
 * The window for the time keeps the day, but a night can begin and end on either side of midnight. A day that differs
 * from the log's own was picked, and stays.
 */
function findWithinNight(picked: number, key: keyof NightTimes, shown: NightTimes, own: NightTimes): number {
  const away = picked - shown[key];
  const isDayKept = isSameDay(picked, shown[key]) && isSameDay(picked, own[key]);
  if (!isDayKept || Math.abs(away) <= HALF_DAY_MS) return picked;
  const meant = addDays(picked, away < 0 ? 1 : -1).getTime();
  return meant > shown.timestamp && meant < shown.endTimestamp ? meant : picked;
}

/** Corrects when the member went to bed and got up. */
export const EditSleepModal = memo(function EditSleepModal({
  entry,
  isVisible,
  onHide,
}: EditSleepModalProps) {
  const [picker, setPicker] = useState<TimePickerSelection>('start');
  // What the member has not touched follows the log, which a sync can correct meanwhile.
  const [changes, setChanges] = useState<Partial<LogTimes>>({});
  /** Without those of the time that is selected. */
  const [earlier, setEarlier] = useState(changes);
  const times = withChanges(entry, changes);
  const [start, end] = [new Date(times.timestamp), new Date(times.endTimestamp)];
  const { isPending, mutate } = useAddOrEditLog();

  const change = (date: Date) => {
    const [move, key] =
      picker === 'start' ? ([moveStart, 'timestamp'] as const) : ([moveEnd, 'endTimestamp'] as const);
    const time = findWithinNight(date.getTime(), key, times, withChanges(entry, {}));
    // Day and hour are picked one after the other. What else moves depends on where that leads, not on the way.
    const old = withChanges(entry, earlier);
    const moved = move(old, time);
    setChanges({
      ...earlier,
      ...(moved.timestamp !== old.timestamp && { timestamp: moved.timestamp }),
      ...(moved.endTimestamp !== old.endTimestamp && { endTimestamp: moved.endTimestamp }),
    });
  };
  const select = (selection: TimePickerSelection) => {
    if (selection === picker) return;
    setEarlier(changes);
    setPicker(selection);
  };
  const close = () => {
    setChanges({});
    setEarlier({});
    onHide();
  };
  const save = () =>
    mutate({ ...entry, ...times, isTimeChange: true, source: 'edit_entry' }, { onSuccess: close });
  return (
    <LogTimeModal
      duration={formatEntryDuration(getEntryMinutes(times))}
      Header={
        <TimePickers
          endDate={end}
          onTimeSectionPress={select}
          selectedDateTimePicker={picker}
          startDate={start}
        />
      }
      isLoading={isPending}
      isVisible={isVisible}
      maximumDate={picker === 'start' ? end : undefined}
      minimumDate={picker === 'end' ? start : undefined}
      onBackdropPress={close}
      onCancel={close}
      onDateChange={change}
      onSubmit={save}
      pickerDate={picker === 'start' ? start : end}
    />
  );
});
