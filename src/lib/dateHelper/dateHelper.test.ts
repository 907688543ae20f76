/*
 * Checks day keys, date texts and durations against a clock stopped just after the long day on
 * which daylight time ended in the United States in 2025. The expected 23 and 25 hours come out
 * only in a time zone that changes its clock on those days, so the result depends on the zone the
 * tests run in. The clock is faked before each test and given back after it.
 */
import {
  displayableFullDateRange,
  displayableRelativeDateTime,
  formatDateAgo,
  formatNaturalTimeAgo,
  getDistanceFormattedTime,
} from './dateTexts';
import { formattedDurationForMinutes, getDisplayDurationComponents } from './durations';
import { getClientDate, parseDate } from './formatDate';
import { getTimeOnDay } from './getTimeOnDay';

/**
 * A text with a time but no offset is read as local time. A bare day is read as midnight UTC,
 * unlike in parseDate.
 */
const at = (text: string) => new Date(text).getTime();

// At half past midnight, 2025-11-02T00:10 lies 25 hours and 20 minutes back and must still count
// as yesterday.
beforeEach(() => jest.useFakeTimers({ now: at('2025-11-03T00:30') }));
afterEach(() => jest.useRealTimers());

test('keeps days apart when the clock changes', () => {
  const hours = (from: string, to: string) => (+parseDate(to) - +parseDate(from)) / 3_600_000;
  expect(hours('2025-03-09', '2025-03-10')).toBe(23);
  expect(hours('2025-11-02', '2025-11-03')).toBe(25);
  for (const day of ['2025-03-09', '2025-11-02']) {
    expect(getClientDate(parseDate(day))).toBe(day);
    expect(getClientDate(at(`${day}T23:59:59`))).toBe(day);
  }
  expect(formatDateAgo('2025-11-03')).toBe('Today');
  expect(formatDateAgo('2025-11-02')).toBe('Yesterday');
  expect(formatDateAgo('2025-11-01')).toBe('2 days ago');
  expect(displayableRelativeDateTime(at('2025-11-02T00:10'))).toBe('Yesterday, 12:10 AM');
  // Equal because the faked clock does not move between the two readings.
  expect(parseDate('')).toEqual(new Date());
});

test('logs for the page of a day now, or before its end', () => {
  expect(getTimeOnDay('2025-11-03')).toBe(at('2025-11-03T00:30'));
  expect(getTimeOnDay('2025-11-02')).toBe(at('2025-11-02T23:59'));
});

test.each([
  ['2025-03-03', '2025-03-03', 'Mar 3'],
  ['2024-03-03', '2024-03-03', 'Mar 3, 2024'],
  ['2025-03-03', '2025-03-09', 'Mar 3–9'],
  ['2024-03-03', '2024-03-09', 'Mar 3–9, 2024'],
  ['2025-03-28', '2025-04-02', 'Mar 28–Apr 2'],
  ['2024-12-30', '2025-01-02', 'Dec 30, 2024–Jan 2, 2025'],
])('writes %s to %s as %s', (start, end, text) =>
  expect(displayableFullDateRange(parseDate(start), parseDate(end))).toBe(text),
);

test('tells how long ago something was', () => {
  const minutesAgo = (minutes: number) => Date.now() - minutes * 60_000;
  expect([0.3, 1, 12, 125].map((minutes) => getDistanceFormattedTime(minutesAgo(minutes)))).toEqual([
    'now',
    '1 min ago',
    '12 mins ago',
    '2 hours ago',
  ]);
  // Thirteen full months are one year and one month, which date-fns words with "about".
  expect(formatNaturalTimeAgo(at('2024-09-20'))).toBe('about 1 year ago');
  expect(formatNaturalTimeAgo(at('2024-09-20'), { removeApproximations: true })).toBe('1 year ago');
});

test('writes durations', () => {
  expect([0, 0.4, 45, 59.5, 65].map((minutes) => formattedDurationForMinutes(minutes))).toEqual([
    '',
    '',
    '45 min',
    '1 hr',
    '1 hr 5 min',
  ]);
  expect(formattedDurationForMinutes(0, { formatZeroDuration: true })).toBe('0 min');
  // The option looks at the duration before it is rounded, so 0.4 is not zero.
  expect(formattedDurationForMinutes(0.4, { formatZeroDuration: true })).toBe('');
  expect(formattedDurationForMinutes(65, { useColonFormat: true })).toBe('1:05');
  expect(getDisplayDurationComponents(59_999)).toEqual([{ value: 0, unit: 'm' }]);
  expect(getDisplayDurationComponents(3_600_000)).toEqual([{ value: 1, unit: 'h' }]);
});
