/*
 * Checks the state of the glucose card and the verdict over a zone with tables of cases. Both
 * tables vary the score, the chance of an update, hard exercise and whether glucose can be
 * expected.
 */
import { sampleEntry } from '@test/sampleEntry';

import { getMealReviewGlucoseResponseCardState } from './getMealReviewGlucoseResponseCardState';
import { getZoneReviewTitle } from './getZoneReviewTitle';
import type { UiZone } from './UiZone';

const HOUR = 3_600_000;
/**
 * Counted back from the real clock, because the card depends on the age of the meal.
 */
const meal = (hoursAgo: number) => sampleEntry({ timestamp: Date.now() - hoursAgo * HOUR });
const run = sampleEntry({ type: 'EXERCISE', payload: { isStrenuous: true } });

type Zone = Pick<UiZone, 'entries' | 'stats'>;

// A meal of one hour ago is still pending without any stats, one of three hours ago is not. The
// last two columns are the cards with and without glucose.
test.each<[string, Zone, shown: string, withoutGlucose: string]>([
  ['scored', { entries: [meal(3)], stats: { score: 50 } }, 'score', 'score'],
  ['just eaten', { entries: [meal(1)], stats: {} }, 'pending', 'hidden'],
  ['waiting for glucose', { entries: [meal(3)], stats: { mayUpdate: true } }, 'pending', 'hidden'],
  ['without enough glucose', { entries: [meal(3)], stats: {} }, 'unavailable', 'hidden'],
  ['with a hard run', { entries: [meal(3), run], stats: {} }, 'withheld', 'withheld'],
])('the card of a meal that is %s', (_, zone, shown, withoutGlucose) => {
  expect(getMealReviewGlucoseResponseCardState(zone, true)).toBe(shown);
  // Null must give the same card as true; only false can hide it.
  expect(getMealReviewGlucoseResponseCardState(zone, null)).toBe(shown);
  expect(getMealReviewGlucoseResponseCardState(zone, false)).toBe(withoutGlucose);
});

const PENDING = { mayUpdate: true };

// A score wins over the other inputs: 0 is shown as 1, a big spike, and 80 as 8, a stable
// response, even after hard exercise.
test.each<[UiZone['stats'], isStrenuous: boolean, hasFood: boolean, hasGlucose: boolean, string | undefined]>(
  [
    [{ score: 0 }, false, true, false, 'Big spike'],
    [{ score: 80 }, true, true, false, 'Stable response'],
    [PENDING, false, true, true, 'Score Pending'],
    [PENDING, false, false, true, undefined],
    [PENDING, true, true, false, 'Strenuous activity'],
    [{}, true, true, true, 'Strenuous activity'],
    [{}, false, true, true, 'Score Unavailable'],
    [{}, false, true, false, undefined],
  ],
)('the verdict over %j (strenuous %s, food %s, glucose %s) is %s', (stats, ...given) => {
  const [isStrenuous, hasFood, hasGlucose, verdict] = given;
  expect(getZoneReviewTitle({ stats }, stats, isStrenuous, hasFood, hasGlucose)).toBe(verdict);
});
