/*
 * Checks that "Update" does not lose a move of the chart that is still waiting to be reported. The
 * chart strip is replaced by a component that draws nothing and hands its onMoved to the test,
 * which then plays the member's finger. Both windows that hold the chart go through the same
 * steps.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import type { GlucoseDayStrip } from '@/components/glucose/GlucoseDayStrip';

import { EditLogTimestampModal } from './EditLogTimestampModal';
import { LogTimePickerModal } from './LogTimePickerModal';

let moveChart: ComponentProps<typeof GlucoseDayStrip>['onMoved'];
jest.mock('@/components/glucose/GlucoseDayStrip', () => ({
  GlucoseDayStrip({ onMoved }: ComponentProps<typeof GlucoseDayStrip>) {
    moveChart = onMoved;
    return null;
  },
}));
jest.mock('@/data/glucose/useGlucoseMetricsForLoggingChart', () => ({
  useGlucoseMetricsForLoggingChart: () => ({ isLoading: false, metricsByDay: {} }),
}));

/**
 * Shared by both cases, which is why the check below looks at the last call only.
 */
const update = jest.fn();
/**
 * setHours returns epoch milliseconds, the form in which both windows take the time.
 */
const stored = new Date().setHours(8, 0, 0, 0);
const moved = new Date().setHours(6, 30, 0, 0);

test.each([
  [
    'meal that is open',
    () => <LogTimePickerModal hide={() => {}} isShowing logTimestamp={stored} onUpdateButtonPress={update} />,
  ],
  [
    'stored log',
    () => (
      <EditLogTimestampModal
        hide={() => {}}
        isLoading={false}
        isVisible
        onUpdate={({ timestamp }) => update(timestamp)}
        timestamp={stored}
        type="NOTE"
      />
    ),
  ],
])(
  '"Update" gives a %s the time that the chart shows, also before the chart has come to rest',
  (_, Window) => {
    render(<Window />);
    // No time passes between this move and the press, so the chart's 300 ms delay has not run out
    // and the picker's date is still 08:00.
    act(() => moveChart?.(new Date(moved)));
    fireEvent.press(screen.getByText('Update'));
    expect(update).toHaveBeenLastCalledWith(moved);
  },
);
