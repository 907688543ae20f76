import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { DateTimeField } from '@/design-system/inputs/DateTimeField';
import { sampleEntry } from '@test/sampleEntry';

import { EditSleepModal } from './EditSleepModal';

const mockSave = jest.fn();
jest.mock('@/components/entries/useAddOrEditLog', () => ({
  useAddOrEditLog: () => ({ isPending: false, mutate: mockSave }),
}));

const at = (time: string, day = '11-03') => new Date(`2025-${day}T${time}`).getTime();

test('a night that a sync corrects under the open editor keeps the correction beside what the member chose', () => {
  const editor = (start: string, end: string) => {
    const night = sampleEntry({ type: 'SLEEP', timestamp: at(start), endTimestamp: at(end) });
    return <EditSleepModal entry={night} isVisible onHide={() => {}} />;
  };
  render(editor('00:00', '06:00'));
  act(() => void screen.UNSAFE_getByType(DateTimeField).props.onChange(new Date(at('00:30'))));
  screen.rerender(editor('00:10', '07:00'));
  fireEvent.press(screen.getByText('Update'));
  expect(mockSave.mock.lastCall[0]).toMatchObject({ timestamp: at('00:30'), endTimestamp: at('07:00') });
});

test.each([
  ['earlier', 'Start Time', at('23:00', '10-13'), [at('23:00', '10-13'), at('06:00', '10-14')]],
  ['later', 'End Time', at('06:30', '11-05'), [at('23:30', '11-04'), at('06:30', '11-05')]],
])('a night that is moved to a day that is %s lasts no longer', (_, label, time, expected) => {
  const times = { timestamp: at('23:00', '11-02'), endTimestamp: at('06:00') };
  const night = sampleEntry({ type: 'SLEEP', ...times });
  render(<EditSleepModal entry={night} isVisible onHide={() => {}} />);
  fireEvent.press(screen.getByText(label));
  act(() => void screen.UNSAFE_getByType(DateTimeField).props.onChange(new Date(time)));
  fireEvent.press(screen.getByText('Update'));
  const { endTimestamp, timestamp } = mockSave.mock.lastCall[0];
  expect([timestamp, endTimestamp]).toEqual(expected);
});
