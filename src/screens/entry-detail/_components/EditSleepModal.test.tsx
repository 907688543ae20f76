/*
 * Checks which times the sleep editor saves after a member has changed a night. Saving and the
 * platform's date picker are replaced by fakes. Two tests call the date field's onChange directly,
 * while the table at the end presses the fields and lets the fake picker answer. Each test presses
 * Update and then reads the last call of mockSave, so what counts is the saved entry, not the text
 * on screen.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { DateTimeField } from '@/design-system/inputs/DateTimeField';
import { formatDate } from '@/lib/dateHelper/formatDate';
import type { DatePickerOptions } from '@/platform/datePicker';
import { atTime } from '@test/atTime';
import { sampleEntry } from '@test/sampleEntry';

import { EditSleepModal } from './EditSleepModal';

const mockSave = jest.fn();
jest.mock('@/components/entries/useAddOrEditLog', () => ({
  useAddOrEditLog: () => ({ isPending: false, mutate: mockSave }),
}));

/**
 * Read when the picker opens, so a test has to set it before it presses a field.
 */
let mockPicked = new Date();
jest.mock('@/platform/datePicker', () => ({
  // Confirms within the same call, which makes one press on a field a complete pick.
  pickDate: ({ onConfirm }: DatePickerOptions) => onConfirm(mockPicked),
}));

/**
 * The string names no time zone and is read as local time. Without a day it means 3 November:
 * at('06:00') is that morning, at('23:00', '11-02') the evening before.
 */
const at = (time: string, day = '11-03') => new Date(`2025-${day}T${time}`).getTime();

test('a night that a sync corrects under the open editor keeps the correction beside what the member chose', () => {
  const editor = (start: string, end: string) => {
    const night = sampleEntry({ type: 'SLEEP', timestamp: at(start), endTimestamp: at(end) });
    return <EditSleepModal entry={night} isVisible onHide={() => {}} />;
  };
  render(editor('00:00', '06:00'));
  act(() => void screen.UNSAFE_getByType(DateTimeField).props.onChange(new Date(at('00:30'))));
  // The editor stays mounted, so the chosen 00:30 survives in its state and wins over the new
  // start of 00:10. The end was never touched and so follows the entry to 07:00.
  screen.rerender(editor('00:10', '07:00'));
  fireEvent.press(screen.getByText('Update'));
  expect(mockSave.mock.lastCall[0]).toMatchObject({ timestamp: at('00:30'), endTimestamp: at('07:00') });
});

test.each([
  ['earlier', 'Start Time', at('23:00', '10-13'), [at('23:00', '10-13'), at('06:00', '10-14')]],
  ['later', 'End Time', at('06:30', '11-05'), [at('23:00', '11-04'), at('06:30', '11-05')]],
])('a night that is moved to a day that is %s keeps its other hour', (_, label, time, expected) => {
  // The night runs from 23:00 on the 2nd to 06:00 on the 3rd. In the first row the start goes back
  // 20 days, and the end follows by 20 days to 06:00 on 14 October. In the second the end moves by
  // two days and half an hour, but the start by two whole days, so it stays at 23:00.
  const times = { timestamp: at('23:00', '11-02'), endTimestamp: at('06:00') };
  const night = sampleEntry({ type: 'SLEEP', ...times });
  render(<EditSleepModal entry={night} isVisible onHide={() => {}} />);
  fireEvent.press(screen.getByText(label));
  act(() => void screen.UNSAFE_getByType(DateTimeField).props.onChange(new Date(time)));
  fireEvent.press(screen.getByText('Update'));
  const { endTimestamp, timestamp } = mockSave.mock.lastCall[0];
  expect([timestamp, endTimestamp]).toEqual(expected);
});

/** The window for the time keeps the day that was shown, the one for the day its time. */
test.each([
  ['begins later', '11-03T23:50 11-04T07:00', 'start', ['time 11-03T00:20'], '11-04T00:20 11-04T07:00'],
  ['begins earlier', '11-04T00:20 11-04T07:00', 'start', ['time 11-04T23:50'], '11-03T23:50 11-04T07:00'],
  ['ends earlier', '11-03T21:00 11-04T00:20', 'end', ['time 11-04T23:50'], '11-03T21:00 11-03T23:50'],
  [
    'begins later when the clock goes back',
    '11-01T23:50 11-02T07:00',
    'start',
    ['time 11-01T01:30'],
    '11-02T01:30 11-02T07:00',
  ],
  [
    'begins later, with the day picked first',
    '11-03T23:50 11-04T07:00',
    'start',
    ['date 11-04T23:50', 'time 11-04T00:20'],
    '11-04T00:20 11-04T07:00',
  ],
  [
    'was the day before after all',
    '11-03T23:50 11-04T07:00',
    'start',
    ['time 11-03T00:20', 'date 11-03T00:20'],
    '11-03T00:20 11-03T07:00',
  ],
  [
    'is moved to another day, and to an hour there',
    '11-03T23:50 11-04T07:00',
    'start',
    ['date 11-01T23:50', 'time 11-01T00:20'],
    '11-01T00:20 11-01T07:00',
  ],
  [
    'would begin after its end',
    '11-03T23:00 11-04T00:10',
    'start',
    ['time 11-03T00:20'],
    '11-03T00:20 11-04T00:10',
  ],
  [
    'begins earlier, and the day before',
    '11-03T23:30 11-04T07:00',
    'start',
    ['time 11-03T22:00', 'date 11-02T22:00'],
    '11-02T22:00 11-03T07:00',
  ],
  [
    'begins before midnight, and the day before',
    '11-04T00:20 11-04T07:00',
    'start',
    ['time 11-04T22:00', 'date 11-02T22:00'],
    '11-02T22:00 11-03T07:00',
  ],
  [
    'ends later, and the day after',
    '11-02T23:30 11-03T07:00',
    'end',
    ['time 11-03T08:00', 'date 11-04T08:00'],
    '11-03T23:30 11-04T08:00',
  ],
  [
    'began after midnight after all',
    '11-04T00:20 11-04T07:00',
    'start',
    ['time 11-04T23:50', 'time 11-03T00:20'],
    '11-04T00:20 11-04T07:00',
  ],
  [
    'ended before midnight after all',
    '11-03T21:00 11-03T23:50',
    'end',
    ['time 11-03T00:20', 'time 11-04T23:50'],
    '11-03T21:00 11-03T23:50',
  ],
  [
    'did not begin the day before after all',
    '11-03T23:00 11-04T07:00',
    'start',
    ['date 11-02T23:00', 'End', 'Start', 'date 11-03T23:00'],
    '11-03T23:00 11-04T07:00',
  ],
  [
    'did not begin the day after after all',
    '11-03T23:00 11-04T07:00',
    'start',
    ['date 11-04T23:00', 'date 11-03T06:55'],
    '11-03T23:00 11-04T07:00',
  ],
  [
    'begins after midnight, after a slip of half a day',
    '11-03T23:30 11-04T07:00',
    'start',
    ['time 11-03T12:20', 'time 11-03T00:20'],
    '11-04T00:20 11-04T07:00',
  ],
  [
    'did not end the day after after all',
    '11-02T23:00 11-03T07:00',
    'end',
    ['date 11-04T07:00', 'date 11-03T07:00'],
    '11-02T23:00 11-03T07:00',
  ],
])('a night that %s', (_, before, picker, picks, after) => {
  // A row holds the night before, the time being edited, the picks in order and the night
  // expected. In the first row 00:20 is picked while the 3rd is shown. Read literally, that is 23
  // and a half hours before 23:50; a day later it is 30 minutes after it and still before the end,
  // so the editor takes the 4th.
  atTime('2025-11-04T08:00');
  const [timestamp = 0, endTimestamp] = before.split(' ').map((time) => Date.parse(`2025-${time}`));
  render(
    <EditSleepModal
      entry={sampleEntry({ type: 'SLEEP', timestamp, endTimestamp })}
      isVisible
      onHide={() => {}}
    />,
  );
  // The editor opens on the start, so only rows about the end have to switch.
  if (picker === 'end') fireEvent.press(screen.getByText('End Time'));
  for (const pick of picks) {
    const [field, time] = pick.split(' ');
    // For a bare 'End' or 'Start' there is no time and this date is invalid. It goes unused,
    // because that step presses a label and opens no picker.
    mockPicked = new Date(`2025-${time}`);
    fireEvent.press(time ? screen.getByTestId(`DateTimeField.${field}`) : screen.getByText(`${field} Time`));
  }
  fireEvent.press(screen.getByText('Update'));
  const saved = mockSave.mock.lastCall[0];
  // Formatted back into the notation of the rows, so a failure shows two readable nights instead
  // of milliseconds.
  expect(
    [saved.timestamp, saved.endTimestamp].map((time) => formatDate(time, "MM-dd'T'HH:mm")).join(' '),
  ).toBe(after);
});
