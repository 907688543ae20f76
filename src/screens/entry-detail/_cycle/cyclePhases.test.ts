/*
 * Pins the day ranges of each phase for cycles from 20 to 35 days, on both sides of the switch at
 * 21.
 */
import { getPhaseDays } from './cyclePhases';

// The thirds stand for averages: 85 / 3 rounds down to 28 and 86 / 3 up to 29. An empty text means
// the phase has no day.
test.each([
  [20, 'Days 1-4', 'Days 5-9', 'Day 10', 'Days 11-20'],
  [21, 'Days 1-5', '', 'Days 6-7', 'Days 8-21'],
  [22, 'Days 1-5', 'Day 6', 'Days 7-8', 'Days 9-22'],
  [28, 'Days 1-5', 'Days 6-12', 'Days 13-14', 'Days 15-28'],
  [85 / 3, 'Days 1-5', 'Days 6-12', 'Days 13-14', 'Days 15-28'],
  [86 / 3, 'Days 1-5', 'Days 6-13', 'Days 14-15', 'Days 16-29'],
  [35, 'Days 1-5', 'Days 6-19', 'Days 20-21', 'Days 22-35'],
])('a cycle of %s days', (length, menstrual, follicular, ovulation, luteal) => {
  expect(getPhaseDays(length)).toEqual({ menstrual, follicular, ovulation, luteal });
});
