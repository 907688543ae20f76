import { memo } from 'react';

import type { LogTimes } from '@/data/entries/logTimes';
import type { UiEntry } from '@/data/entries/UiEntry';
import { getPersistedWaterVolume } from '@/data/water/waterVolumes';
import { Toast } from '@/design-system/toast/Toast';

import { EditLogTimestampModal } from './EditLogTimestampModal';
import { useAddOrEditLog } from './useAddOrEditLog';

interface EditEntryTimeModalProps {
  entry: UiEntry;
  isVisible: boolean;
  onHide: () => void;
}

/** Moves a log to another time. It stays open with what was chosen until that is saved. */
export const EditEntryTimeModal = memo(function EditEntryTimeModal({
  entry,
  isVisible,
  onHide,
}: EditEntryTimeModalProps) {
  const { isPending, mutate } = useAddOrEditLog({ shouldDisplayToastOnSuccess: false });
  const save = (times: LogTimes) =>
    mutate(
      {
        ...entry,
        isStrenuous: entry.payload?.isStrenuous,
        waterVolume: entry.type === 'WATER_INTAKE' ? getPersistedWaterVolume(entry.payload) : undefined,
        source: 'edit_entry',
        isTimeChange: true,
        ...times,
      },
      {
        onSuccess: onHide,
        onError: () => Toast.show({ text1: 'Error updating timestamp. Please try again later.' }),
      },
    );
  return (
    <EditLogTimestampModal
      endTimestamp={entry.endTimestamp}
      hide={onHide}
      isLoading={isPending}
      isVisible={isVisible}
      onUpdate={save}
      timestamp={entry.timestamp}
      type={entry.type}
    />
  );
});
