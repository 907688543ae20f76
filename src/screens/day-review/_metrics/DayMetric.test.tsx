import { fireEvent, render, screen } from '@testing-library/react-native';

import { sampleDayStat } from '@test/sampleDayStat';

import { DayMetric } from './DayMetric';
import { buildDayMetricsFromDayStat } from './dayReviewMetrics';

test.each([
  [58, true],
  [96, false],
])('a waking glucose of %i is called low: %s', (wakingGlucoseAvg, isLow) => {
  const day = sampleDayStat('2026-03-10', { wakingGlucoseAvg });
  const [metric] = buildDayMetricsFromDayStat(day, [day]);
  if (!metric) throw new Error('No metric');
  render(<DayMetric dayMetric={metric} isActiveItem={false} />);
  fireEvent.press(screen.getByText(/mg\/dL$/));
  screen.getByText('What you can do to improve');
  expect(screen.queryAllByText(/^This is low/)).toHaveLength(isLow ? 1 : 0);
});
