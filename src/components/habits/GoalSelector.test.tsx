import { fireEvent, render, screen } from '@testing-library/react-native';

import { GoalSelector } from './GoalSelector';

test('never raises a target that is to be lowered, however low it is', () => {
  const onUpdate = jest.fn();
  const { rerender } = render(<GoalSelector metricType="total_fiber" onUpdate={onUpdate} value={23} />);
  fireEvent.press(screen.getByLabelText('Lower the target'));
  rerender(<GoalSelector metricType="total_fiber" onUpdate={onUpdate} value={15} />);
  fireEvent.press(screen.getByLabelText('Lower the target'));
  expect(onUpdate.mock.calls).toEqual([[20], [15]]);
});
