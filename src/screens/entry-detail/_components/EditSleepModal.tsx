import { memo, useState } from 'react';

import { LogTimeModal } from '@/components/entries/LogTimeModal';
import { TimePickers, type TimePickerSelection } from '@/components/entries/TimePickers';
import { useAddOrEditLog } from '@/components/entries/useAddOrEditLog';
import { formatEntryDuration, getEntryMinutes } from '@/data/entries/entryTexts';
import { type LogTimes, moveEnd, moveStart } from '@/data/entries/logTimes';
import type { UiEntry } from '@/data/entries/UiEntry';

interface EditSleepModalProps {
  entry: UiEntry;
  isVisible: boolean;
  onHide: () => void;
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
  const { timestamp } = { ...entry, ...changes };
  const endTimestamp = changes.endTimestamp ?? entry.endTimestamp ?? timestamp;
  const [start, end] = [new Date(timestamp), new Date(endTimestamp)];
  const { isPending, mutate } = useAddOrEditLog();

  const change = (date: Date) => {
    const move = picker === 'start' ? moveStart : moveEnd;
    const moved = move({ timestamp, endTimestamp }, date.getTime());
    setChanges({
      ...changes,
      ...(moved.timestamp !== timestamp && { timestamp: moved.timestamp }),
      ...(moved.endTimestamp !== endTimestamp && { endTimestamp: moved.endTimestamp }),
    });
  };
  const close = () => {
    setChanges({});
    onHide();
  };
  const save = () =>
    mutate(
      { ...entry, timestamp, endTimestamp, isTimeChange: true, source: 'edit_entry' },
      { onSuccess: close },
    );
  return (
    <LogTimeModal
      duration={formatEntryDuration(getEntryMinutes({ timestamp, endTimestamp }))}
      Header={
        <TimePickers
          endDate={end}
          onTimeSectionPress={setPicker}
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
