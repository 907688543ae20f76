/*
 * Checks windows within a day and over midnight, with the end left out. Times and windows lie on
 * different dates, so a comparison of whole timestamps would fail.
 */
import { isInTimeOfDayWindow } from './timeOfDayWindow';

const at = (time: string, day = '2025-11-03') => new Date(`${day}T${time}`).getTime();

test.each([
  ['23:30', '23:00', '01:00', true],
  ['00:15', '23:00', '01:00', true],
  ['01:00', '23:00', '01:00', false],
  ['11:00', '11:00', '13:00', true],
  ['13:00', '11:00', '13:00', false],
])('%s lies within %s to %s: %s', (time, start, end, isInside) =>
  expect(isInTimeOfDayWindow(at(time, '2025-03-09'), { startTime: at(start), endTime: at(end) })).toBe(
    isInside,
  ),
);
