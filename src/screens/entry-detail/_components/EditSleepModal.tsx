import { memo, useState } from 'react';

import { LogTimeModal } from '@/components/entries/LogTimeModal';
import { TimePickers, type TimePickerSelection } from '@/components/entries/TimePickers';
import { useAddOrEditLog } from '@/components/entries/useAddOrEditLog';
import { formatEntryDuration, getEntryMinutes } from '@/data/entries/entryTexts';
import type { UiEntry } from '@/data/entries/UiEntry';

interface EditSleepModalProps {
  entry: UiEntry;
  isVisible: boolean;
  onHide: () => void;
}

const timesOf = ({ endTimestamp, timestamp }: UiEntry) => ({
  start: new Date(timestamp),
  end: new Date(endTimestamp ?? timestamp),
});

/** Corrects when the member went to bed and got up. */
export const EditSleepModal = memo(function EditSleepModal({
  entry,
  isVisible,
  onHide,
}: EditSleepModalProps) {
  const [picker, setPicker] = useState<TimePickerSelection>('start');
  const [{ end, start }, setTimes] = useState(() => timesOf(entry));
  const { isPending, mutate } = useAddOrEditLog();
  const [timestamp, endTimestamp] = [start.getTime(), end.getTime()];

  const cancel = () => {
    setTimes(timesOf(entry));
    onHide();
  };
  const save = () =>
    mutate(
      { ...entry, timestamp, endTimestamp, isTimeChange: true, source: 'edit_entry' },
      { onSuccess: onHide },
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
      onBackdropPress={cancel}
      onCancel={cancel}
      onDateChange={(date) => setTimes({ start, end, [picker]: date })}
      onSubmit={save}
      pickerDate={picker === 'start' ? start : end}
    />
  );
});
