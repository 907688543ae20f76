/*
 * Checks findMilestone as a pure function: behaviors and a memory go in, and the crossed
 * milestone, the next memory and the change flag are compared. The table covers one streak at a
 * time, the last test two together.
 */
import type { GLP1AdherenceBehavior, GLP1BehaviorKind } from '@/data/glp1/GLP1AdherenceSummary';

import { findMilestone, type StreakMemory } from './findMilestone';

/**
 * Builds only the fields that findMilestone reads, hence the cast. Passing undefined as the start
 * date selects the default, so it does not stand for a streak without a date.
 */
const streak = (
  kind: GLP1BehaviorKind,
  streakCount: number,
  streakStartDate = '2025-05-01',
  isAvailable = true,
) =>
  ({
    kind,
    streakCount,
    streakStartDate,
    isAvailable,
    milestoneValues: [4, 8],
  }) as unknown as GLP1AdherenceBehavior;
const seen = (count: number, identity = '2025-05-01') => ({ identity, count });
/**
 * Three doses seen: growing to 4 crosses the first milestone.
 */
const DOSES: StreakMemory = { medication_doses: seen(3) };

test.each([
  ['the streak has grown to a milestone', [streak('medication_doses', 4)], DOSES, 4, true],
  [
    'it has been celebrated',
    [streak('medication_doses', 4)],
    { medication_doses: seen(4) },
    undefined,
    false,
  ],
  [
    'a new streak is not that of before',
    [streak('medication_doses', 9, '2025-06-01')],
    DOSES,
    undefined,
    true,
  ],
  ['a new phone has not seen it grow', [streak('medication_doses', 9)], {}, undefined, true],
  ['it has become shorter', [streak('medication_doses', 2)], DOSES, undefined, true],
  ['it is not tracked', [streak('medication_doses', 4, undefined, false)], DOSES, undefined, false],
])('%s', (_, behaviors, memory: StreakMemory, milestone, hasChanged) => {
  const found = findMilestone(behaviors, memory);
  expect([found.crossed?.milestone, found.hasChanged]).toEqual([milestone, hasChanged]);
});

test('of two at once the first is celebrated, and both are remembered', () => {
  // Weigh-ins come first in the list, so their 8 wins over the 4 doses.
  const behaviors = [streak('weigh_ins', 8), streak('medication_doses', 4)];
  const { crossed, next } = findMilestone(behaviors, { ...DOSES, weigh_ins: seen(7) });
  expect(crossed).toEqual({ kind: 'weigh_ins', milestone: 8 });
  expect(next).toEqual({ weigh_ins: seen(8), medication_doses: seen(4) });
});
