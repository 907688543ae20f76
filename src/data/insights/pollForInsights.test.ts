/*
 * Checks what ends the polling by counting calls of a mocked syncInsights under fake timers.
 */
import { pollForInsights } from './pollForInsights';
import { syncInsights } from './syncInsights';

jest.mock('./syncInsights');
const sync = jest.mocked(syncInsights);
const found = (created: number) => async () => ({
  name: 'insights',
  time: 1,
  records: { created, updated: 3, deleted: 0 },
});

beforeEach(() => {
  jest.useFakeTimers();
  sync.mockReset();
});

// The last column counts looks, five seconds apart. The first finds nothing, so news or a failure
// at the second gives 2; without either, looks at 5, 10, 15, 20, 25 and 30 seconds give 6.
test.each([
  ['the first new insight', found(1), 2],
  ['half a minute without any', found(0), 6],
  ['a failure', () => Promise.reject(new Error('Network request failed')), 2],
])('ends with %s', async (_, second, looks) => {
  sync.mockImplementationOnce(found(0)).mockImplementation(second);
  pollForInsights();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(sync.mock.calls.length).toBe(looks);
});
