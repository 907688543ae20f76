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
  // What the member has not touched follows the log, which a sync can correct meanwhile.
  const [changes, setChanges] = useState<Partial<ReturnType<typeof timesOf>>>({});
  const { end, start } = { ...timesOf(entry), ...changes };
  const { isPending, mutate } = useAddOrEditLog();
  const [timestamp, endTimestamp] = [start.getTime(), end.getTime()];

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
      onDateChange={(date) => setChanges({ ...changes, [picker]: date })}
      onSubmit={save}
      pickerDate={picker === 'start' ? start : end}
    />
  );
});
