/*
 * Opens the explanation of a metric as a member would, by pressing its value, and checks which
 * advice it holds. The rows vary the waking glucose, the lowest glucose and the spikes of the day.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { sampleDayStat } from '@test/sampleDayStat';

import { DayMetric } from './DayMetric';
import { buildDayMetricsFromDayStat } from './dayReviewMetrics';

// The card draws a random number for its advice, so each pattern has to fit whichever number comes
// up.
test.each([
  ['a low waking glucose', { wakingGlucoseAvg: 58 }, /^Your glucose fell below 70/],
  ['a good waking glucose', { wakingGlucoseAvg: 96, glucoseMin: 71 }, /^This is where it should be/],
  ['a high waking glucose', { wakingGlucoseAvg: 118, glucoseMin: 80 }, /ask your doctor before/],
  ['spikes on a day with a low', { spikeCount: 3, glucoseMin: 52 }, /^Your glucose fell below 70/],
])('what a member can do about %s', (_, stats, advice) => {
  const day = sampleDayStat('2026-03-10', stats);
  // The day serves as its own history, and the first metric built from it is the one under test.
  const [metric] = buildDayMetricsFromDayStat(day, [day]);
  if (!metric) throw new Error('No metric');
  render(<DayMetric dayMetric={metric} isActiveItem={false} />);
  fireEvent.press(screen.getByText(metric.value));
  screen.getByText('What you can do to improve');
  expect(screen.queryAllByText(advice)).toHaveLength(1);
});
