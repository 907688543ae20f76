/*
 * Checks the day counts, flex days and state of a program. Each history is written as a string of
 * won and missed days that ends today.
 */
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';

import { getProgramProgress } from './getProgramProgress';

const TODAY = '2026-03-20';

/** "+" is a day won, "-" one missed; the last one is today. */
function progressOf(days: string, { late = false } = {}) {
  // The last index gives a shift of 0, which is today; with ten days the first one lies nine days
  // back.
  const daysHistory = days.split('').map((day, index) => ({
    date: shiftClientDate(TODAY, index + 1 - days.length),
    isMet: day === '+',
  }));
  const dueDate = '2026-03-23';
  return getProgramProgress({ dueDate, predictedEndDate: late ? '2026-03-25' : dueDate, daysHistory }, TODAY);
}

// In '++++-++++-' two days are not won, but today is still open, so one miss leaves 15 - 1 = 14
// flex days. In the last row the history has 75 days, and its 15 won ones fall outside the 60 that
// count.
test.each([
  ['-'.repeat(10) + '+'.repeat(50), {}, { daysWon: 50, flexDays: 5, state: 'complete' }],
  ['+'.repeat(45) + '-'.repeat(15), {}, { daysWon: 45, flexDays: 1, state: 'on_track' }],
  ['-'.repeat(15) + '+'.repeat(45), {}, { daysWon: 45, flexDays: 0, state: 'at_risk' }],
  ['++++-++++-', {}, { daysWon: 8, flexDays: 14, state: 'on_track' }],
  ['-'.repeat(20), {}, { daysWon: 0, flexDays: 0, state: 'at_risk' }],
  ['+'.repeat(30), { late: true }, { daysWon: 30, flexDays: 15, state: 'overdue' }],
  ['+'.repeat(15) + '-'.repeat(60), {}, { daysWon: 0, flexDays: 0, state: 'at_risk' }],
] as const)('%s', (days, options, expected) => {
  const progress = progressOf(days, options);
  expect(progress).toMatchObject(expected);
  // Shorter histories are filled up with days ahead, longer ones cut, so there are 60 cells either
  // way.
  expect(progress.days).toHaveLength(60);
});

test('counts the days to the end and names it', () => {
  expect(progressOf('++')).toMatchObject({ daysUntilEnd: 3, predictedEndDate: 'March 23' });
});
