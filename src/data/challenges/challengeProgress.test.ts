/*
 * Checks the calculations with worked numbers: first the rate and the days needed to catch up,
 * then the progress read from a string of marked days.
 */
import type { Challenge } from './Challenge';
import {
  getChallengeProgress,
  calculateDaysToGetOnTrack,
  calculateLongestStreak,
  calculateRequiredRate,
} from './challengeProgress';

// 20 of 30 days are 66.7%, which goes down to the step of 65%.
test.each([
  [21, 30, 0.7],
  [20, 30, 0.65],
  [14, 14, 1],
  [null, 30, null],
])('%s of %d days ask for a rate of %s', (required, total, rate) => {
  expect(calculateRequiredRate(required, total)).toBe(rate);
});

// First row: (0.7 × 10 − 5) / 0.3 is 6.67, so 7 days. The third row would need 14, but only 10 are
// left.
test.each([
  [5, 10, 21, 30, 7],
  [13, 20, 21, 30, 4],
  [10, 20, 21, 30, null], // too late
  [14, 20, 21, 30, null], // on track
  [0, 3, 2, 5, 2], // 2.0000000000000004 without rounding
])('%d met of %d days, with %d of %d required, need %s more', (met, counted, required, total, days) => {
  expect(calculateDaysToGetOnTrack(met, counted, required, total)).toBe(days);
});

const TODAY = '2026-03-09'; // the day after the clock has changed
/**
 * Six marks reach from the 4th to the 9th, so the last one is `TODAY`. A space leaves the day out
 * altogether.
 */
const challenge = (marks: string): Challenge => ({
  challengeId: 'challenge',
  challengeName: 'Challenge',
  goal: null,
  startDate: '2026-03-04',
  endDate: '2026-04-02',
  incentives: [],
  adherenceDescription: null,
  suggestions: null,
  dailyRequirements: [],
  // One letter a day from the 4th on: met, not met, or nothing known.
  dailyAdherenceByDay: marks.split('').flatMap((mark, index) =>
    mark === ' '
      ? []
      : [
          {
            dateKey: `2026-03-0${4 + index}`,
            adherence: { dailyRequirement: null, achieved: mark === 'm', requirements: null },
          },
        ],
  ),
  daysMet: marks.replaceAll(/[^m]/g, '').length,
  daysRequired: 21,
  promoCode: null,
});

// An unmet or unknown today is not counted, and the streak then ends with yesterday: "mm-mm-"
// gives 2 met in a row and 5 counted days.
test.each([
  ['mm-mmm', { streak: 3, countedDays: 6, isTodayMet: true }, 3],
  ['mm-mm-', { streak: 2, countedDays: 5, isTodayMet: false }, 2],
  ['mm-mm ', { streak: 2, countedDays: 5, isTodayMet: false }, 2],
  ['m m m ', { streak: 1, countedDays: 3, isTodayMet: false }, 1],
])('the days "%s" give %o', (marks, progress, longest) => {
  const sample = challenge(marks);
  expect(getChallengeProgress(sample, TODAY)).toMatchObject({ currentDay: 6, totalDays: 30, ...progress });
  expect(calculateLongestStreak(sample.dailyAdherenceByDay)).toBe(longest);
});
