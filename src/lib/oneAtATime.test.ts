/*
 * Counts runs and how many overlap, with a first run that fails.
 */
import { oneAtATime } from './oneAtATime';
import { delay } from './promiseHelper';

test('callers during a run share the next one, also after a failure', async () => {
  let runs = 0;
  let atOnce = 0;
  const run = oneAtATime(async () => {
    expect(++atOnce).toBe(1);
    const number = ++runs;
    await delay(5);
    atOnce--;
    if (number === 1) throw new Error('offline');
    return number;
  });
  // The first call starts run 1; the other two wait and share run 2, which its failure must not
  // stop.
  const calls = [run(), run(), run()];
  await expect(calls[0]).rejects.toThrow('offline');
  expect(await Promise.all([...calls.slice(1), run()])).toEqual([2, 2, 3]);
  expect(await run()).toBe(4);
});
