/*
 * Checks `isTimeToAsk` around its limits: days of glucose, age of the first meal, the last asking
 * and an earlier answer.
 */
import { isTimeToAsk } from './useShowNPSModal';

jest.mock('@/data/backend/cacheClient', () => ({ cacheClient: {} }));

const HOUR = 60 * 60_000;
const DAY = 24 * HOUR;
const ago = (time: number) => Date.now() - time;

// The extra hour matters: an age must exceed seven days, whereas seven days of glucose are enough.
test.each([
  ['six days of glucose', false, [{}, 6]],
  ['a week of glucose', true, [{}, 7]],
  ['a first meal six days ago', false, [{}, 0, ago(6 * DAY)]],
  ['a first meal over a week ago', true, [{}, 0, ago(7 * DAY + HOUR)]],
  ['asked six days ago', false, [{ shownAt: ago(6 * DAY) }, 90]],
  ['asked eight days ago', true, [{ shownAt: ago(8 * DAY) }, 90]],
  ['answered long ago', false, [{ shownAt: ago(90 * DAY), submittedAt: ago(90 * DAY) }, 90]],
] satisfies [string, boolean, Parameters<typeof isTimeToAsk>][])(
  'after %s: %s',
  (_, isDue, [state, glucoseDays, firstFoodLoggedAt]) =>
    expect(isTimeToAsk(state, glucoseDays, firstFoodLoggedAt)).toBe(isDue),
);
