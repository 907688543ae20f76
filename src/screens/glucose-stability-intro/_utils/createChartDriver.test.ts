/*
 * Checks the invented line by running it tick by tick and looking at the level reached. Each test
 * starts a new driver at 80, triggers changes and compares levels after whole or partial seconds.
 */
import { createChartDriver } from './createChartDriver';

const SECOND = 24;
/**
 * Noise of zero makes the drift head exactly for the usual level, so results are repeatable.
 */
const create = () => createChartDriver(SECOND, () => 0);
const run = (driver: ReturnType<typeof create>, ticks: number) =>
  Array.from({ length: ticks }, () => driver.next()).at(-1) ?? 0;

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
  driver.trigger({ delta: 50, max: 120 });
  // Without regard to each other they would end near 220.
  expect(Math.abs(run(driver, SECOND) - 120)).toBeLessThan(5);
});

// The level of 80 is already above the maximum of 70, so the rise becomes 0 instead of a fall.
// Afterwards the line settles at 80 - 30 = 50.
test('a change whose bound is already passed holds the level, and the line crashes afterwards', () => {
  const driver = create();
  driver.trigger({ delta: 10, max: 70, crash: 30, decay: 20 });
  expect(run(driver, SECOND)).toBe(80);
  expect(run(driver, 18)).toBeCloseTo(50, 0);
});

test('the line never jumps after a change that settles at once', () => {
  const driver = create();
  driver.trigger({ delta: 100, decay: 1, crash: 1 });
  const reached = run(driver, SECOND);
  expect(run(driver, 1)).toBeCloseTo(reached, 0);
});
