/*
 * Keeps a draft of a meal's time while the window is open, shared by the chart in the header and
 * the date field below it. The draft reaches the caller only through update; cancel throws it
 * away.
 */
import { addDays } from 'date-fns/addDays';
import { endOfDay } from 'date-fns/endOfDay';
import { memo, useEffect, useRef, useState } from 'react';

import { LoggingNonFoodTimeChart, type TimeChartHandle } from './LoggingNonFoodTimeChart';
import { LogTimeModal } from './LogTimeModal';

interface LogTimePickerModalProps {
  isShowing: boolean;
  hide: () => void;
  /** In epoch milliseconds. */
  logTimestamp: number;
  onUpdateButtonPress: (timestamp: number) => void;
}

const FUTURE_DAYS = 30;

/** Changes when a meal took place. A press beside the window keeps the new time, as "Update" does. */
export const LogTimePickerModal = memo(function LogTimePickerModal({
  hide,
  isShowing,
  logTimestamp,
  onUpdateButtonPress,
}: LogTimePickerModalProps) {
  const [pickerDate, setPickerDate] = useState(() => new Date(logTimestamp));
  // The same number of days goes to the chart, so the field and the chart end on the same day.
  const [maximumDate] = useState(() => addDays(endOfDay(Date.now()), FUTURE_DAYS));
  useEffect(() => setPickerDate(new Date(logTimestamp)), [logTimestamp]);

  const chart = useRef<TimeChartHandle>(null);
  // A move that the chart has not reported yet goes before the draft. With 08:00 in pickerDate and
  // the chart just moved to 06:30, 06:30 is sent.
  const update = () => {
    onUpdateButtonPress((chart.current?.getMoved() ?? pickerDate).getTime());
    hide();
  };
  // The effect above runs only when logTimestamp changes, which a cancel does not cause, so the
  // draft is put back here.
  const cancel = () => {
    hide();
    setPickerDate(new Date(logTimestamp));
  };
  return (
    <LogTimeModal
      Header={
        isShowing && (
          <LoggingNonFoodTimeChart
            date={pickerDate}
            maxFutureDays={FUTURE_DAYS}
            ref={chart}
            setSelectedStartDate={setPickerDate}
          />
        )
      }
      isVisible={isShowing}
      maximumDate={maximumDate}
      onBackdropPress={update}
      onCancel={cancel}
      onDateChange={setPickerDate}
      onSubmit={update}
      pickerDate={pickerDate}
    />
  );
});
