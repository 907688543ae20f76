/*
 * Checks the baseline percentage and the rule for the baseline card. Both work on statuses from
 * one builder, and the card gets a fixed `NOW`, so its day limits do not depend on the clock.
 */
import { type BaselineStatus, calculateBaselineProgress, getBaselineMinGlucoseDays } from './baselineStatus';
import { shouldShowBaselineCard } from './shouldShowBaselineCard';

const DAY_MS = 86_400_000;
const NOW = Date.parse('2026-03-20T12:00:00Z');

/**
 * The minimums are 0 for glucose and null for logging, so both fall back to the default of 28
 * days. `more` is spread last and can override any top-level field.
 */
function status(
  glucoseDays: number,
  loggingDays: number,
  hasLabs: boolean,
  more: Partial<BaselineStatus> = {},
): BaselineStatus {
  return {
    complete: false,
    dateCompleted: null,
    glucose: {
      complete: false,
      daysCompleted: glucoseDays,
      daysNoGlucose: 0,
      daysPartialGlucose: 0,
      minimumDaysRequired: 0,
    },
    logging: {
      complete: false,
      daysCompleted: loggingDays,
      daysNoLogs: 0,
      daysUnderLogged: 0,
      minimumDaysRequired: null,
    },
    labs: { complete: hasLabs, mostRecentLabsDate: null },
    ...more,
  };
}

test('progress counts labs and days, each up to what is needed', () => {
  // Half of the 28 glucose days give 16.67 and the labs 33.33, together 50.
  expect(calculateBaselineProgress(status(14, 0, true))).toBeCloseTo(50);
  expect(calculateBaselineProgress(status(28, 28, true))).toBe(100);
  // 90 days count as 28, so they fill the glucose third and nothing beyond it.
  expect(calculateBaselineProgress(status(90, 0, false))).toBeCloseTo(100 / 3);
  expect(getBaselineMinGlucoseDays(status(0, 0, false))).toBe(28);
});

const done = (daysAgo?: number) =>
  status(28, 28, true, {
    complete: true,
    dateCompleted: daysAgo === undefined ? null : new Date(NOW - daysAgo * DAY_MS).toISOString(),
  });
const seen = (daysAgo: number) => NOW - daysAgo * DAY_MS;

// The first two rows lie one second apart around the earliest start, midnight UTC. In the two
// "seen" rows the completion date alone would give the opposite answer (60 days hides the card, 8
// days shows it), which proves that the seen time goes first.
test.each([
  ['incomplete, started before the change', status(0, 0, false), '2025-08-30T23:59:59Z', undefined, false],
  ['incomplete', status(0, 0, false), '2025-08-31T00:00:00Z', undefined, true],
  ['incomplete, no start', status(0, 0, false), null, undefined, false],
  ['seen complete six days ago', done(60), '2026-01-01T00:00:00Z', seen(6), true],
  ['seen complete seven days ago', done(8), '2026-01-01T00:00:00Z', seen(7), false],
  ['complete for 27 days', done(27), '2026-01-01T00:00:00Z', undefined, true],
  ['complete for 28 days', done(28), '2026-01-01T00:00:00Z', undefined, false],
  ['complete since nobody knows when', done(), '2026-01-01T00:00:00Z', undefined, true],
])('the card of a member: %s', (_, baseline, startedAt, seenTimestamp, isShown) => {
  expect(shouldShowBaselineCard(baseline, { startedAt, seenTimestamp }, NOW)).toBe(isShown);
});
