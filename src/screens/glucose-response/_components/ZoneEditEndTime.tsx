/*
 * Lets the user pick a new end for a zone in a modal. The picked date lives in local state: the
 * modal writes it, the header shows it, and submitting sends it in milliseconds with the zone's
 * id. A successful update closes the modal and shows a toast; after a failed one it stays open
 * with the picked date.
 */
import { useState } from 'react';

import { LogTimeModal } from '@/components/entries/LogTimeModal';
import { TimePickers } from '@/components/entries/TimePickers';
import type { UiZone } from '@/data/zones/UiZone';
import { Toast } from '@/design-system/toast/Toast';
import { HOUR_MS } from '@/lib/dateHelper/units';

import { useUpdateZoneEndTime } from '../_data/useUpdateZoneEndTime';

/** After the zone's newest log. */
const EARLIEST_MS = HOUR_MS;
/**
 * A newest log at 12:00 allows an end from 13:00 to 15:00.
 */
const LATEST_MS = 3 * HOUR_MS;

interface ZoneEditEndTimeProps {
  isVisible: boolean;
  zone: UiZone;
  setEditZoneEndTimeModalVisible: (isVisible: boolean) => void;
}

/** Changes until when the zone counts. */
export function ZoneEditEndTime({
  isVisible,
  zone: { id, entries, range },
  setEditZoneEndTimeModalVisible: setIsVisible,
}: ZoneEditEndTimeProps) {
  const [start, end] = range;
  const [pickerDate, setPickerDate] = useState(() => new Date(end));
  const { isPending, updateZoneEndTime } = useUpdateZoneEndTime({
    onSuccess() {
      setIsVisible(false);
      Toast.show({ text1: 'Zone end time successfully updated' });
    },
  });
  const cancel = () => {
    setIsVisible(false);
    // Drops the unsent choice, because hiding the modal does not reset this state by itself.
    setPickerDate(new Date(end));
  };
  // Relies on the newest log being first in entries. A zone without entries is measured from its
  // start.
  const newest = entries[0]?.timestamp ?? start;
  return (
    <LogTimeModal
      Header={
        <TimePickers
          endDate={pickerDate}
          onTimeSectionPress={() => {}}
          selectedDateTimePicker="end"
          startDate={new Date(start)}
          startDateDisabled
        />
      }
      isLoading={isPending}
      isVisible={isVisible}
      maximumDate={new Date(newest + LATEST_MS)}
      minimumDate={new Date(newest + EARLIEST_MS)}
      onBackdropPress={cancel}
      onCancel={cancel}
      onDateChange={setPickerDate}
      onSubmit={() => updateZoneEndTime({ zoneId: id, endTime: pickerDate.getTime() })}
      pickerDate={pickerDate}
    />
  );
}
