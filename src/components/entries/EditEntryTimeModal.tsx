/*
 * Joins the time editor to the saving of a log: the entry's times go into the modal, and the times
 * chosen there come back to be saved with the rest of the entry. The modal is hidden by the
 * success callback alone, so a failure leaves it open under an error toast.
 */
import { memo } from 'react';

import type { LogTimes } from '@/data/entries/logTimes';
import type { UiEntry } from '@/data/entries/UiEntry';
import { getPersistedWaterVolume } from '@/data/water/waterVolumes';
import { toastIfFails } from '@/design-system/toast/toastIfFails';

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
  const { isPending, mutateAsync } = useAddOrEditLog({ shouldDisplayToastOnSuccess: false });
  // The new times are spread last, so they replace those of the entry. The strenuous flag and the
  // water volume are read from the payload, because the mutation takes them as fields of their
  // own.
  const save = (times: LogTimes) =>
    toastIfFails(
      mutateAsync(
        {
          ...entry,
          isStrenuous: entry.payload?.isStrenuous,
          waterVolume: entry.type === 'WATER_INTAKE' ? getPersistedWaterVolume(entry.payload) : undefined,
          source: 'edit_entry',
          isTimeChange: true,
          ...times,
        },
        { onSuccess: onHide },
      ),
      'Error updating timestamp. Please try again later.',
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
