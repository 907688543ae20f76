/*
 * Checks which day a picked time ends up on when the limits span midnight. The mocked picker
 * confirms at once, so a single press runs through to `onChange`.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import type { DatePickerOptions } from '@/platform/datePicker';

import { DateTimeField } from './DateTimeField';

/**
 * Jest lets a mock factory use an outside variable only if its name starts with `mock`. It is read
 * at the press, so each case can set it first.
 */
let mockPicked = new Date();
jest.mock('@/platform/datePicker', () => ({
  pickDate: ({ onConfirm }: DatePickerOptions) => onConfirm(mockPicked),
}));

const at = (time: string) => new Date(`2026-05-${time}`);

/** The window keeps the day that was shown, so this is what it answers. */
test.each([
  ['an end after midnight is on the next day', '18T23:33', '18T00:20', '19T00:20'],
  ['and can come back to the day before', '19T00:20', '19T23:50', '18T23:50'],
  ['what lies before the start does not become an end a day later', '18T23:50', '18T22:00', '18T23:33'],
])('%s', (_, shown, picked, expected) => {
  // In the last case 22:00 on the 18th is too early, and 22:00 on the 19th is 22 hours 10 minutes
  // from the shown 23:50. That is beyond the 12 hours, so the start, 23:33, is expected.
  const change = jest.fn();
  mockPicked = at(picked);
  render(
    <DateTimeField
      maximumDate={at('19T23:28')}
      minimumDate={at('18T23:33')}
      onChange={change}
      value={at(shown)}
    />,
  );
  fireEvent.press(screen.getByTestId('DateTimeField.time'));
  expect(change).toHaveBeenCalledWith(at(expected));
});
