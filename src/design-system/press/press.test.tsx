/*
 * Renders real buttons, cards and rows, fires touches at them and checks two results: which
 * handler ran and which line reached the logger. Handlers are mocks, so a press that lands on the
 * wrong control shows up in the call counts. The spy on the logger is shared by the tests and
 * emptied before each one, so an expected list holds the presses of that test alone.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';

import { TideraButton } from '@/design-system/buttons/TideraButton';
import { PressableCard } from '@/design-system/cards/PressableCard';
import { ListItem } from '@/design-system/lists/ListItem';
import { ControlFace } from '@/design-system/press/ControlFace';
import { logger } from '@/lib/instrumentation/logger';

/**
 * The spy also silences the real logger. `mockClear` forgets the calls but keeps the replacement,
 * so one spy serves the whole run.
 */
const lines = jest.spyOn(logger, 'info').mockReturnValue();
beforeEach(() => lines.mockClear());
const fired = () => lines.mock.calls.map(([line]) => line);

test('a press is reported under its element id, also when its handler throws', () => {
  const fail = () => {
    throw new Error('no day before');
  };
  render(<TideraButton buttonId="dayReview.prevDay" onPress={fail} title="Back" />);
  // The handler's error comes out through the press, so it has to be caught here before the log
  // can be read. The line is there because reporting comes before the handler.
  expect(() => fireEvent.press(screen.getByTestId('dayReview.prevDay'))).toThrow('no day before');
  expect(fired()).toEqual(['[UIAction - Fired] dayReview.prevDay.press']);
});

test('a button on a card is pressed alone', () => {
  const open = jest.fn();
  const save = jest.fn();
  render(
    <PressableCard cardId="today.meal" holdsControls onPress={open}>
      <TideraButton buttonId="today.save" onPress={save} title="Save" />
    </PressableCard>,
  );
  fireEvent.press(screen.getByText('Save'));
  expect([save.mock.calls.length, open.mock.calls.length]).toEqual([1, 0]);
  // The card has no handler for a long press, so the list below still holds the press on Save and
  // nothing else.
  fireEvent(screen.getByTestId('today.meal'), 'longPress');
  expect(fired()).toEqual(['[UIAction - Fired] today.save.press']);
});

test('a card that holds a button is another one to a screen reader', () => {
  const open = jest.fn();
  const save = jest.fn();
  render(
    <PressableCard cardId="today.meal" holdsControls onPress={open}>
      <ControlFace>
        <Text>Yogurt</Text>
      </ControlFace>
      <TideraButton buttonId="today.save" onPress={save} title="Save" />
    </PressableCard>,
  );
  expect(screen.getAllByRole('button')).toHaveLength(2);
  // The first press comes as a screen reader's action and the second as a touch. Both run the
  // card's handler and report the card's id.
  fireEvent(screen.getByRole('button', { name: 'Yogurt' }), 'accessibilityAction');
  fireEvent.press(screen.getByText('Yogurt'));
  expect([open.mock.calls.length, save.mock.calls.length]).toEqual([2, 0]);
  expect(fired()).toEqual(['[UIAction - Fired] today.meal.press', '[UIAction - Fired] today.meal.press']);
});

test('a disabled button on a card keeps the touch, a row that opens nothing lets it through', () => {
  const open = jest.fn();
  render(
    <PressableCard cardId="today.meal" holdsControls onPress={open}>
      <TideraButton disabled onPress={() => {}} title="Saving" />
      <ListItem>
        <Text>Yogurt</Text>
      </ListItem>
    </PressableCard>,
  );
  fireEvent.press(screen.getByText('Saving'));
  expect(open).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Yogurt'));
  expect(open).toHaveBeenCalledTimes(1);
});

test('the second half of a double tap presses nothing that the first has brought there', () => {
  // The clock is set by hand, so the gaps between taps are exact and don't depend on how fast the
  // test runs.
  const now = jest.spyOn(performance, 'now').mockReturnValue(5000);
  const open = jest.fn();
  const tapAt = (moment: number, name: string) => {
    now.mockReturnValue(moment);
    const control = screen.getByText(name);
    fireEvent(control, 'activeStateChange', true);
    fireEvent.press(control);
    fireEvent(control, 'activeStateChange', false);
  };
  const Screen = () => {
    const [isOpen, setIsOpen] = useState(false);
    // The key changes with `isOpen`, so the first tap replaces the card with a new one in the same
    // place.
    return (
      <PressableCard cardId="card" key={String(isOpen)} onPress={isOpen ? open : () => setIsOpen(true)}>
        <Text>{isOpen ? 'Delete' : 'Meal'}</Text>
      </PressableCard>
    );
  };
  render(<Screen />);
  tapAt(6000, 'Meal');
  // This is 150 ms after the tap that brought the card, so it must do nothing. The tap at 6700
  // counts, and so does the one at 6800: only 100 ms apart, but no new card came between them.
  tapAt(6150, 'Delete');
  expect(open).not.toHaveBeenCalled();
  tapAt(6700, 'Delete');
  tapAt(6800, 'Delete');
  expect(open).toHaveBeenCalledTimes(2);
  now.mockRestore();
});

test.each([
  ['disabled', <ListItem buttonId="row" disabled key="" onPress={() => {}} testID="row" />],
  ['without a handler', <PressableCard cardId="row" key="" />],
])('a control that is %s reports nothing', (_, control) => {
  render(control);
  const row = screen.queryByTestId('row');
  // The row may be absent when there is nothing to press, hence a query that returns null instead
  // of throwing.
  if (row) fireEvent.press(row);
  expect(fired()).toEqual([]);
});
