/*
 * Checks which times the editor hands over for a workout of 40 minutes, two days before the set
 * clock. The chart is replaced by nothing, so times come only from the date field and the buttons.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { DateTimeField } from '@/design-system/inputs/DateTimeField';
import { atTime } from '@test/atTime';

import { EditLogTimestampModal } from './EditLogTimestampModal';

jest.mock('./LoggingNonFoodTimeChart', () => ({ LoggingNonFoodTimeChart: () => null }));

const at = (time: string) => new Date(`2026-05-${time}`).getTime();
const update = jest.fn();

beforeEach(() => {
  // The 20 seconds are there to show that "now" is cut to the whole minute.
  atTime(at('20T12:30:20'));
  const run = { timestamp: at('18T17:00'), endTimestamp: at('18T17:40') };
  render(
    <EditLogTimestampModal
      {...run}
      hide={() => {}}
      isLoading={false}
      isVisible
      onUpdate={update}
      type="EXERCISE"
    />,
  );
});

/**
 * Calls the handler of the field as last rendered, so successive picks build on the current state.
 */
const pick = (time: string) =>
  act(() => void screen.UNSAFE_getByType(DateTimeField).props.onChange(new Date(at(time))));
const press = (text: string) => fireEvent.press(screen.getByText(text));
/** What "Update" hands over. */
const chosen = () => {
  press('Update');
  return update.mock.lastCall[0];
};

test('a workout is as long on another day, whichever way its time was found', () => {
  pick('15T17:00');
  pick('15T08:00');
  expect(chosen()).toEqual({ timestamp: at('15T08:00'), endTimestamp: at('15T08:40') });
  // Back on its own day only the start moves: 17:10 to 17:40, now 30 minutes.
  pick('18T17:10');
  expect(chosen()).toEqual({ timestamp: at('18T17:10'), endTimestamp: at('18T17:40') });
});

test('a workout of another day can be moved to now, but not be said to last until now', () => {
  press('End Time');
  expect(screen.getByRole('button', { name: 'Set to now' })).toBeDisabled();
  press('Start Time');
  press('Set to now');
  // 12:30 plus the 40 minutes it lasted gives 13:10.
  expect(chosen()).toEqual({ timestamp: at('20T12:30'), endTimestamp: at('20T13:10') });
});
