/*
 * Checks adding an ignored range through the window, from the chosen times to the request sent,
 * the toast shown and whether the window closes. Chart, alert and date picker are mocked; the
 * requests reach a test backend that records them and can be told to fail or answer late. Each
 * test starts from the same clock time with toast, requests and mocks cleared.
 */
import { act, fireEvent, render, waitFor } from '@testing-library/react-native';
import { Modal } from 'react-native';

import { useToastStore } from '@/design-system/toast/toastStore';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { delay } from '@/lib/promiseHelper';
import type { DatePickerOptions } from '@/platform/datePicker';
import { atTime } from '@test/atTime';
import { withStandIn } from '@test/withStandIn';

import { AddIgnoreGlucoseModal } from './AddIgnoreGlucoseModal';

jest.mock('./IgnoreGlucoseChart', () => ({ IgnoreGlucoseChart: () => null }));
/**
 * Jest lifts jest.mock above the imports and lets a factory use outer variables only if their
 * names begin with "mock". The arrow function reads mockAlert when alert is called, not when the
 * module is built.
 */
const mockAlert = jest.fn();
jest.mock('@/platform/alert', () => ({ alert: (...window: unknown[]) => mockAlert(...window) }));
let mockPicked = new Date();
// The picker confirms at once with whatever mockPicked holds, so a test sets it before pressing
// the time field.
jest.mock('@/platform/datePicker', () => ({
  pickDate: ({ onConfirm }: DatePickerOptions) => onConfirm(mockPicked),
}));

const START = new Date('2025-06-18T08:00').getTime();
const ADD = 'ExcludeTimeseriesFromGlucoseStats';
const standIn = withStandIn({ now: () => Date.now() });
const added = () => standIn().requests.filter(({ name }) => name === ADD);
const toast = () => useToastStore.getState().shown?.text1;
const hide = jest.fn();

beforeAll(() => signInWithPassword('ann@example.com', 'sample-password'));
beforeEach(() => {
  atTime('2025-06-18T12:00');
  useToastStore.setState({ shown: undefined });
  // Emptied in place, so that added() counts only the requests of the current test.
  standIn().requests.length = 0;
  hide.mockClear();
  mockAlert.mockClear();
});

/** Opens the window at eight o'clock and picks another end, or start. */
function openWith(time: string, row = 'End Time') {
  // START is 08:00, so the window opens on 08:00 to 09:00 before the pick changes one end.
  const view = render(
    <AddIgnoreGlucoseModal hide={hide} isShowing onAdded={() => {}} startDateToIgnore={START} />,
  );
  fireEvent.press(view.getByTestId(`TimePickers.${row}`));
  mockPicked = new Date(time);
  fireEvent.press(view.getByTestId('DateTimeField.time'));
  const save = () => fireEvent.press(view.getByTestId('LogTimeModal.updateButton'));
  return { ...view, save };
}

test('less than 30 minutes are refused before anything is sent', () => {
  // 29 minutes and 59 seconds count as 29, since differenceInMinutes drops the rest.
  openWith('2025-06-18T08:29:59').save();
  expect(mockAlert).toHaveBeenCalledWith(
    'Error creating ignored glucose range',
    'Please select a range of at least 30 minutes',
  );
  expect(added()).toHaveLength(0);
});

test('a start that moves back by days takes the end along', async () => {
  openWith('2025-06-15T20:30', 'Start Time').save();
  await waitFor(() => expect(added()).toHaveLength(1));
  // The range keeps its one hour: 08:00 to 09:00 on the 18th becomes 20:30 to 21:30 on the 15th.
  const [startTime, endTime] = ['2025-06-15T20:30', '2025-06-15T21:30'].map((time) =>
    new Date(time).getTime(),
  );
  expect(added()[0]?.variables).toEqual({ startTime, endTime });
});

test.each<[string, (view: ReturnType<typeof openWith>) => void]>([
  ['the phone’s way back', ({ UNSAFE_getByType }) => fireEvent(UNSAFE_getByType(Modal), 'requestClose')],
  ['a screen reader’s "Close"', ({ getByLabelText }) => fireEvent.press(getByLabelText('Close'))],
])('%s leaves the window and adds nothing', async (_, leave) => {
  leave(openWith('2025-06-18T09:00'));
  expect(hide).toHaveBeenCalledTimes(1);
  await act(() => delay(100));
  expect(added()).toHaveLength(0);
});

test('two presses add one range of 30 minutes', async () => {
  // The delay keeps the first request under way while the second press comes.
  standIn().fail({ on: ADD, delayMs: 200 });
  const { save } = openWith('2025-06-18T08:30');
  save();
  save();
  await waitFor(() => expect(toast()).toBe('Ignored glucose range successfully added'));
  await act(() => delay(300));
  expect(added()).toHaveLength(1);
  expect(hide).toHaveBeenCalledTimes(1);
});

test('a refused range leaves the window open with its times', async () => {
  standIn().fail({ on: ADD, code: 'FORBIDDEN', times: 9 });
  const { getByLabelText, save } = openWith('2025-06-18T09:45');
  save();
  await waitFor(() => expect(toast()).toBe('Error adding ignored glucose range'));
  expect(hide).not.toHaveBeenCalled();
  expect(getByLabelText(/End Time: Today, 9:45/)).toBeTruthy();
});

test('a range that has arrived although the answer was lost counts as added', async () => {
  // With afterWork the backend stores the range first and then answers with a 502.
  standIn().fail({ on: ADD, status: 502, afterWork: true });
  openWith('2025-06-18T10:15').save();
  await waitFor(() => expect(toast()).toBe('Ignored glucose range successfully added'));
  expect(hide).toHaveBeenCalledTimes(1);
});

test('a range is not added twice when neither its answer nor the check after it came through', async () => {
  standIn().fail({ on: ADD, status: 502, afterWork: true });
  standIn().fail({ on: 'PaginatedGlucoseExclusionsInRange', status: 502, times: 99 });
  const { save } = openWith('2025-06-18T10:30');
  save();
  await waitFor(() => expect(toast()).toBe('Error adding ignored glucose range'), { timeout: 5000 });
  standIn().heal();
  save();
  await waitFor(() => expect(toast()).toBe('Ignored glucose range successfully added'));
  // The second save sends no second add and still succeeds, because the range from the first one
  // had been stored.
  expect(added()).toHaveLength(1);
});
