/*
 * Checks where the chart puts the bedtime when its time axis runs on past it.
 */
import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { StyleSheet, View } from 'react-native';

import { HOUR_MS } from '@/lib/dateHelper/units';

import { EnergyGraphChart } from './EnergyGraphChart';

/**
 * A date and time without a zone is read as local time, as the labels are.
 */
const at = (hour: number) => new Date('2025-03-12T00:00').getTime() + hour * HOUR_MS;

test('the bedtime stands under its time, also when energy was rated after it', () => {
  const sleepData = { wakeTime: at(6), bedTime: at(18), night: null };
  render(<EnergyGraphChart checkIns={[]} sleepData={sleepData} timeRange={[at(6), at(22)]} />);
  const [drawing] = screen.UNSAFE_getAllByType(View).filter(({ props }) => props.onLayout);
  // Tests have no real layout, and the chart draws nothing before it knows its width.
  if (drawing) fireEvent(drawing, 'layout', { nativeEvent: { layout: { width: 216 } } });
  // Views around both times are passed over.
  const [bed] = screen
    .UNSAFE_getAllByType(View)
    .filter((view) => within(view).queryByText('6:00 PM') && !within(view).queryByText('6:00 AM'));
  // Three quarters of 200 points, behind 8 at the edge; half of the icon lies beyond.
  expect(StyleSheet.flatten(bed?.props.style)).toMatchObject({ right: 216 - 158 - 9 });
});
