/*
 * Drives the line tick by tick with noise that is always 0, so a drift heads exactly for the usual
 * level and the levels can be worked out by hand.
 */
import { createChartDriver } from './createChartDriver';

const SECOND = 24;
const create = () => createChartDriver(SECOND, () => 0);
const run = (driver: ReturnType<typeof create>, ticks: number) =>
  Array.from({ length: ticks }, () => driver.next()).at(-1)?.value ?? NaN;

// The drift back gets 50 ticks but starts at age 2, so it is over at age 49, on the 48th tick
// after the rise.
test('a change is reached after a second, then the line settles in the time that it was given', () => {
  const driver = create();
  driver.trigger({ delta: 200, decay: 50 });
  expect(run(driver, SECOND)).toBeCloseTo(280, 0);
  expect(run(driver, 24)).toBeGreaterThan(100);
  expect(run(driver, 24)).toBeCloseTo(80, 0);
});

test('two changes at once head for the newer target together', () => {
  const driver = create();
  driver.trigger({ delta: 100 });
  run(driver, 6);
  // The level is about 83.6 and the first change still has 93.75 to give, so this one gets about
  // -57.4 to aim at 120.
  driver.trigger({ delta: 50, max: 120 });
  // Without regard to each other they would end near 220.
  expect(Math.abs(run(driver, SECOND) - 120)).toBeLessThan(5);
});

test('a change whose bound is already passed holds the level, and the line crashes afterwards', () => {
  const driver = create();
  driver.trigger({ delta: 10, max: 70, crash: 30, decay: 20 });
  expect(run(driver, SECOND)).toBe(80);
  expect(run(driver, 18)).toBeCloseTo(50, 0);
});

// With a decay of 1 the drift starts at age 2, where both shares are capped at 1 and their
// difference is 0.
test('the line never jumps after a change that settles at once', () => {
  const driver = create();
  driver.trigger({ delta: 100, decay: 1, crash: 1 });
  const reached = run(driver, SECOND);
  expect(run(driver, 1)).toBeCloseTo(reached, 0);
});

test('a change tells how far it is, then when it has ended, and the line waits if it was asked to', () => {
  const driver = create();
  const events: string[] = [];
  driver.trigger({ delta: 10 }, { callback: () => events.push('on the way'), callbackTick: 20 });
  driver.trigger({ delta: 10, steps: 30 }, { callback: () => events.push('over'), pauseOnEnd: true });
  // Ages count from 0: the 20th call has age 19.
  run(driver, 20);
  expect(events).toEqual([]);
  run(driver, 1);
  expect(events).toEqual(['on the way']);
  run(driver, 9);
  expect(events).toEqual(['on the way', 'over']);
  expect(driver.next()).toBeUndefined();
  driver.unpause();
  expect(driver.next()?.tick).toBe(30);
});
