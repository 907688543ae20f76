/*
 * Checks the wording of the challenge strips and when a strip can be closed, with a fixed today so
 * that the results do not depend on the clock.
 */
import type { Challenge } from '@/data/challenges/Challenge';

import { getStripOfDay, getTodaysStrip } from './challengeStrips';

const TODAY = '2026-06-10'; // a Wednesday

/**
 * Adherence exists for TODAY alone. The length is checked because every is true for an empty list,
 * which would make a day without requirements achieved.
 */
const challenge = (startDate: string, met: boolean[] = []): Challenge => ({
  challengeId: 'steps',
  challengeName: 'Steps',
  goal: null,
  startDate,
  endDate: '2026-07-09',
  incentives: [],
  adherenceDescription: null,
  suggestions: null,
  dailyRequirements: [],
  dailyAdherenceByDay: [
    {
      dateKey: TODAY,
      adherence: {
        dailyRequirement: null,
        achieved: met.length > 0 && met.every(Boolean),
        requirements: met.map((achieved, index) => ({ requirement: `${index}`, achieved })),
      },
    },
  ],
  daysMet: 0,
  daysRequired: 21,
  promoCode: null,
});

// The wording turns at a week: 6 days ahead still names the weekday, while 7 days ahead, again a
// Wednesday, gives the date.
test.each([
  ['2026-06-10', 'today!'],
  ['2026-06-11', 'tomorrow'],
  ['2026-06-16', 'in 6 days on Tuesday'],
  ['2026-06-17', 'on Wed, Jun 17'],
])('a challenge from %s on starts %s', (startDate, when) => {
  const strip = getTodaysStrip({ upcomingChallenge: challenge(startDate) }, TODAY);
  expect(strip?.text).toBe(`Challenge starts ${when}`);
});

test.each([
  [[true, true], '2 of 2 requirements met 🎉', 'dayMet:steps:2026-06-10'],
  [[true, false], '1 of 2 requirements met', undefined],
  [[], undefined, undefined],
])('a day with the requirements %j says "%s", and can be closed once it is done', (met, detail, key) => {
  // Both ends count: June 8 to 10 is day 3, and June 8 to July 9 is 23 days plus 9, so 32.
  const strip = getStripOfDay(challenge('2026-06-08', met), TODAY, true);
  expect(strip).toMatchObject({ text: 'Day 3 of 32', detail });
  expect(strip.dismissal?.key).toBe(key);
});
