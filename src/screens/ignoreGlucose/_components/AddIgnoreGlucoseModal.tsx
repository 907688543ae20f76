/*
 * Lets the member pick the start and end of a glucose range to ignore and sends it to the backend.
 * The range lives in state and the picker edits whichever end is selected; the chart's day moves
 * with each pick, while its data follow only after a pause. Submitting checks the length, writes,
 * then syncs, notifies the caller and closes; a failed write leaves the window and its times as
 * they are.
 */
import { addHours } from 'date-fns/addHours';
import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LogTimeModal } from '@/components/entries/LogTimeModal';
import { TimePickers, type TimePickerSelection } from '@/components/entries/TimePickers';
import type { GlucoseDayStripHandle } from '@/components/glucose/GlucoseDayStrip';
import { moveStart } from '@/data/entries/logTimes';
import { addIgnoredGlucose } from '@/data/ignoredGlucose/addIgnoredGlucose';
import { syncIgnoredGlucoseAfterWrite } from '@/data/ignoredGlucose/syncIgnoredGlucoseAfterWrite';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Toast } from '@/design-system/toast/Toast';
import { useDebounce } from '@/lib/hooks/useDebounce';
import { logger } from '@/lib/instrumentation/logger';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { alert } from '@/platform/alert';

import { IgnoreGlucoseChart } from './IgnoreGlucoseChart';

interface AddIgnoreGlucoseModalProps {
  isShowing: boolean;
  hide: () => void;
  /** Called once the backend has taken a range. */
  onAdded: () => void;
  /** Milliseconds. */
  startDateToIgnore?: number;
}

const LEAST_MINUTES = 30;
const HOURS_AHEAD = 3;
/**
 * The chart's queries depend on the range, so they wait until it has been still for this many
 * milliseconds.
 */
const SETTLED_MS = 300;
const TOP_SPACE = 40;

const latestChoice = () => addHours(Date.now(), HOURS_AHEAD);

/**
 * Without a given start the range is the last hour up to now; a given 08:00 yields 08:00 to 09:00.
 */
const firstRange = (given?: number) =>
  given === undefined
    ? { start: addHours(Date.now(), -1), end: new Date() }
    : { start: new Date(given), end: addHours(given, 1) };

/** The end goes along with a start that moves by days, or all the days between them would be ignored. */
function withStart(range: { start: Date; end: Date }, start: Date) {
  // For a start moved from 08:00 on the 18th to 20:30 on the 15th, an end of 09:00 becomes 21:30
  // on the 15th. The old end stands if moveStart returns none.
  const times = { timestamp: range.start.getTime(), endTimestamp: range.end.getTime() };
  return { start, end: new Date(moveStart(times, start.getTime()).endTimestamp ?? times.endTimestamp) };
}

/** Chooses a stretch of glucose that shall not count. Closing it keeps the times for the next opening. */
export function AddIgnoreGlucoseModal({
  isShowing,
  hide,
  onAdded,
  startDateToIgnore,
}: AddIgnoreGlucoseModalProps) {
  const styles = createStyles(useTheme());
  const { top } = useSafeAreaInsets();
  // startDateToIgnore counts on mount alone; a different value later does not reset the range.
  const [range, setRange] = useState(() => firstRange(startDateToIgnore));
  const [selected, setSelected] = useState<TimePickerSelection>('start');
  const [isSaving, setIsSaving] = useState(false);
  const [latest, setLatest] = useState(latestChoice);
  // The limit of now plus three hours is worked out anew at each opening, as the component stays
  // mounted while hidden and the first value would grow stale.
  useEffect(() => {
    if (isShowing) setLatest(latestChoice());
  }, [isShowing]);
  const drawn = useDebounce(range, SETTLED_MS);
  const chart = useRef<GlucoseDayStripHandle>(null);

  const change = (time: Date) => {
    chart.current?.updateChartDate(time);
    // A new end leaves the start untouched, even if it falls before it; submit is where such a
    // range is refused.
    setRange((before) => (selected === 'start' ? withStart(before, time) : { ...before, end: time }));
  };

  const submit = async () => {
    if (isSaving) return;
    const { end, start } = range;
    // Whole minutes, cut off: 29:59 gives 29 and is refused, 30:00 passes. An end before the start
    // gives zero or less and is refused by the same check.
    const duration = differenceInMinutes(end, start);
    if (duration < LEAST_MINUTES) {
      alert('Error creating ignored glucose range', 'Please select a range of at least 30 minutes');
      return;
    }
    setIsSaving(true);
    try {
      await addIgnoredGlucose(start.getTime(), end.getTime());
    } catch (error) {
      logger.error('[AddIgnoreGlucoseModal] Error adding ignored glucose range', { error });
      Toast.show({ type: 'error', text1: 'Error adding ignored glucose range' });
      return;
    } finally {
      // Runs after the return in the catch block too, so a failed save can be tried again.
      setIsSaving(false);
    }
    // Reached only after the write has succeeded.
    syncIgnoredGlucoseAfterWrite(start.getTime(), end.getTime());
    Toast.show({ text1: 'Ignored glucose range successfully added' });
    onAdded();
    hide();
    posthogCapture('Ignore glucose - Added ignored glucose range', {
      selectedStartDate: start,
      selectedEndDate: end,
      duration,
    });
  };

  return (
    <LogTimeModal
      Header={
        <>
          <View style={styles.buttons}>
            <InlineTextButton buttonId="LogTimeModal.cancelButton" label="Cancel" onPress={hide} />
            <TideraButton
              buttonId="LogTimeModal.updateButton"
              disabled={isSaving}
              onPress={() => void submit()}
              size="small"
              title="Ignore selected range"
            />
          </View>
          <IgnoreGlucoseChart endDate={drawn.end} ref={chart} startDate={drawn.start} />
          <TimePickers
            endDate={range.end}
            onTimeSectionPress={setSelected}
            selectedDateTimePicker={selected}
            startDate={range.start}
          />
        </>
      }
      isLoading={isSaving}
      isVisible={isShowing}
      maximumDate={latest}
      modalContainerStyle={{ paddingTop: TOP_SPACE + top, top: 0 }}
      onBackdropPress={hide}
      onCancel={hide}
      onDateChange={change}
      onSubmit={() => void submit()}
      pickerDate={range[selected]}
      showButtons={false}
    />
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  buttons: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingBottom: spacing.m,
    paddingHorizontal: spacing.m,
  },
}));
