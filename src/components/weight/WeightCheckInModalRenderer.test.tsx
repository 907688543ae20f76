/*
 * Checks that new readings replace the weight on the wheels only as long as no wheel has been
 * turned.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { WeightCheckInModalRenderer } from './WeightCheckInModalRenderer';

test('the form follows the latest weight until the member turns a wheel', () => {
  const onSubmit = jest.fn();
  const form = (value: number) => (
    <WeightCheckInModalRenderer
      isSubmitting={false}
      onSubmit={onSubmit}
      previousValue={{ value, date: '2025-06-18', unit: 'lbs' }}
    />
  );
  const { rerender } = render(form(163.1));
  rerender(form(162.7));
  fireEvent(screen.getByLabelText('Pounds'), 'accessibilityAction', {
    nativeEvent: { actionName: 'increment' },
  });
  // The turn took 162.7 to 163.7, moving the pounds and keeping the tenths. The reading of 160
  // comes too late to change that.
  rerender(form(160));
  fireEvent.press(screen.getByText('Save'));
  expect(onSubmit).toHaveBeenCalledWith(163.7);
});
