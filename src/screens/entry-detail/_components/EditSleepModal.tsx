import { addDays } from 'date-fns/addDays';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { isWithinInterval } from 'date-fns/isWithinInterval';
import { memo, useState } from 'react';

import { LogTimeModal } from '@/components/entries/LogTimeModal';
import { TimePickers, type TimePickerSelection } from '@/components/entries/TimePickers';
import { useAddOrEditLog } from '@/components/entries/useAddOrEditLog';
import { formatEntryDuration, getEntryMinutes } from '@/data/entries/entryTexts';
import { getEndLimits, type LogTimes, moveEnd, moveStart, SHORTEST_LOG } from '@/data/entries/logTimes';
import type { UiEntry } from '@/data/entries/UiEntry';
import { HOUR_MS, MINUTE_MS } from '@/lib/dateHelper/units';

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

/** The latest start, or the earliest end, beside the other time. */
const getLimit = ({ endTimestamp, timestamp }: NightTimes, key: keyof NightTimes) =>
  key === 'timestamp' ? endTimestamp - SHORTEST_LOG : timestamp + SHORTEST_LOG;

/**
 * The window for the time keeps the day, but a night can begin and end on either side of midnight. A day that is far
 * from where the time stood before was picked, and stays.
 */
function findMeant(picked: number, key: keyof NightTimes, shown: NightTimes, old: NightTimes): number {
  const [before, limit] = [old[key], getLimit(old, key)];
  const days = differenceInCalendarDays(picked, shown[key]);
  // On the day that is left, the limit had replaced the hour. It comes back.
  if (days && shown[key] === limit && Math.abs(addDays(limit, days).getTime() - picked) < MINUTE_MS)
    return addDays(before, differenceInCalendarDays(picked, before)).getTime();
  if (days || Math.abs(shown[key] - before) > HALF_DAY_MS) return picked;
  const acrossMidnight = addDays(picked, key === 'timestamp' ? 1 : -1).getTime();
  const isAllowed = key === 'timestamp' ? acrossMidnight <= limit : acrossMidnight >= limit;
  return isAllowed && Math.abs(acrossMidnight - before) < Math.abs(picked - before) ? acrossMidnight : picked;
}

/** The other time keeps its hour when it has to go along to another day, unless the night can't be that long. */
function moveNight(old: NightTimes, key: keyof NightTimes, time: number): LogTimes {
  const [move, other] =
    key === 'timestamp' ? ([moveStart, 'endTimestamp'] as const) : ([moveEnd, 'timestamp'] as const);
  const moved = move(old, time);
  if (moved[other] === old[other]) return moved;
  const days = Math.round((time - old[key]) / (2 * HALF_DAY_MS));
  const withHour = { ...old, [key]: time, [other]: addDays(old[other], days).getTime() };
  const { maximumDate: end, minimumDate: start } = getEndLimits(withHour.timestamp);
  return isWithinInterval(withHour.endTimestamp, { start, end }) ? withHour : moved;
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
  /** The changes from before the time that was touched last. */
  const [earlier, setEarlier] = useState({ changes, touched: picker });
  const times = withChanges(entry, changes);
  const [start, end] = [new Date(times.timestamp), new Date(times.endTimestamp)];
  const { isPending, mutate } = useAddOrEditLog();
  const before = earlier.touched === picker ? earlier.changes : changes;
  const old = withChanges(entry, before);
  const key = picker === 'start' ? 'timestamp' : 'endTimestamp';
  const limit = new Date(getLimit(old, key));

  const change = (date: Date) => {
    // Day and hour are picked one after the other. What else moves depends on where that leads, not on the way.
    const moved = moveNight(old, key, findMeant(date.getTime(), key, times, old));
    setEarlier({ changes: before, touched: picker });
    setChanges({
      ...before,
      ...(moved.timestamp !== old.timestamp && { timestamp: moved.timestamp }),
      ...(moved.endTimestamp !== old.endTimestamp && { endTimestamp: moved.endTimestamp }),
    });
  };
  const close = () => {
    setChanges({});
    setEarlier({ changes: {}, touched: picker });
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
          onTimeSectionPress={setPicker}
          selectedDateTimePicker={picker}
          startDate={start}
        />
      }
      isLoading={isPending}
      isVisible={isVisible}
      maximumDate={picker === 'start' ? limit : undefined}
      minimumDate={picker === 'end' ? limit : undefined}
      onBackdropPress={close}
      onCancel={close}
      onDateChange={change}
      onSubmit={save}
      pickerDate={picker === 'start' ? start : end}
    />
  );
});
