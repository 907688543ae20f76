/*
 * Checks what the profiler measures and logs for a sampled screen, and that the choice to sample
 * lasts. Percentages of 100 and 0 take chance out of it.
 */
import { render } from '@testing-library/react-native';
import { Text } from 'react-native';

import { monitoring, silentSender } from '@/platform/monitoring';

import { SampledViewProfiler } from './SampledViewProfiler';

const lines: string[] = [];
// Catches the log messages in `lines`, which both tests share.
monitoring.setSender({ ...silentSender, log: (_level, message) => void lines.push(message) });

const open = (id: string, samplePercentage: number, isViewReady = true) => (
  <SampledViewProfiler id={id} isViewReady={isViewReady} samplePercentage={samplePercentage}>
    <Text>Screen</Text>
  </SampledViewProfiler>
);

test('a profiled screen tells when it was ready, once, and its renders when it goes', () => {
  const measure = jest.fn();
  // Replaces the performance marks, so that calls to `measure` can be counted.
  Object.assign(performance, { mark: () => {}, clearMarks: () => {}, measure });
  const page = render(open('NowHome', 100, false));
  expect(measure).not.toHaveBeenCalled();
  page.rerender(open('NowHome', 100));
  // Ready a second time: no second measure may follow.
  page.rerender(open('NowHome', 100));
  expect(measure.mock.calls.map(([name]) => name)).toEqual(['NowHome.timeToReady']);
  page.unmount();
  expect(lines[0]).toBe('[NowHome - ViewProfiler] View Mounted');
  expect(lines.at(-1)).toBe('[NowHome - ViewProfiler] Renders per second');
});

test('a screen that was once left out stays so', () => {
  // Drops what the test before has logged.
  lines.length = 0;
  render(open('TrendsHome', 0)).unmount();
  render(open('TrendsHome', 100)).unmount();
  expect(lines).toEqual([]);
});
