/*
 * Checks that a weight set from outside moves the wheel without reporting a change, and that a
 * turn reports the new pounds with the old tenths.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { WeightPicker } from './WeightPicker';

// A weight without a decimal has 0 tenths, so 62 turns to "63.0".
test.each([
  ['172.4', '172', '173.4'],
  ['620.4', '620', '621.4'],
  ['62', '62', '63.0'],
])('a weight of %s stands at %s pounds, and is replaced only by a turn', (weight, shown, turned) => {
  const onValueChange = jest.fn();
  const { rerender } = render(<WeightPicker onValueChange={onValueChange} selectedValue="150" />);
  rerender(<WeightPicker onValueChange={onValueChange} selectedValue={weight} />);
  const wheel = screen.getByLabelText('Pounds');
  expect(wheel).toHaveAccessibilityValue({ text: shown });
  expect(onValueChange).not.toHaveBeenCalled();
  fireEvent(wheel, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  expect(onValueChange).toHaveBeenCalledWith(turned);
});
