/*
 * Checks that one draw decides for a whole visit: 0.1 lies under the default rate of 0.2 and 0.5
 * does not. A failed run leaves a span but no log line.
 */
import { monitoring, silentSender } from '@/platform/monitoring';

import { tracer } from './tracer';

const spans: unknown[] = [];
const lines: string[] = [];
monitoring.setSender({
  ...silentSender,
  log: (_level, message) => void lines.push(message),
  recordSpan: (operation, { hasFailed }) => void spans.push([operation, hasFailed]),
});

const run = tracer.wrap('getIt', async (succeeds: boolean) => {
  if (!succeeds) throw new Error('refused');
  return 'it';
});

test.each([
  [
    0.1,
    [
      ['getIt', false],
      ['getIt', true],
    ],
    ['[Tracer] [getIt]'],
  ],
  [0.5, [], []],
])('with a draw of %s a visit records %j', async (draw, expected, logged) => {
  jest.spyOn(Math, 'random').mockReturnValue(draw);
  // Must follow the mock, since the draw is taken here and not at each run.
  tracer.drawAgain();
  spans.length = lines.length = 0;
  expect(await run(true)).toBe('it');
  await expect(run(false)).rejects.toThrow('refused');
  expect(spans).toEqual(expected);
  expect(lines).toEqual(logged);
});
