/*
 * Checks that the window takes a new hour for a log that lies further back than the usual year.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import type { DatePickerOptions } from '@/platform/datePicker';
import { atTime } from '@test/atTime';

import { LogTimeModal } from './LogTimeModal';

/**
 * Jest lets a mock factory read an outer variable only when its name begins with "mock". It is
 * read at each press.
 */
let mockPicked = new Date();
jest.mock('@/platform/datePicker', () => ({
  pickDate: ({ onConfirm }: DatePickerOptions) => onConfirm(mockPicked),
}));

test('a log of more than a year ago stays on its day when its hour is changed', () => {
  atTime('2026-05-20T12:30');
  const change = jest.fn();
  render(
    <LogTimeModal
      isVisible
      onCancel={() => {}}
      onDateChange={change}
      onSubmit={() => {}}
      pickerDate={new Date('2025-03-02T18:00')}
    />,
  );
  mockPicked = new Date('2025-03-02T08:15');
  fireEvent.press(screen.getByTestId('DateTimeField.time'));
  expect(change).toHaveBeenCalledWith(mockPicked);
});
