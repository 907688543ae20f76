/*
 * Checks the span of the chart for 5 March with and without known sleep times, and with ratings
 * that lie outside it.
 */
import { formatDate, parseDate } from '@/lib/dateHelper/formatDate';

import { getChartWindow } from './getChartWindow';

const at = (time: string) => parseDate(`2026-03-${time}`).getTime();

test.each([
  ['the usual day', ['05T08:00', '05T14:00'], undefined, undefined, '5 06:00 – 5 22:00'],
  ['ratings before and after it', ['05T05:30', '05T23:15'], undefined, undefined, '5 05:30 – 5 23:15'],
  ['a known night', ['05T08:00'], '05T07:10', '05T23:40', '5 07:10 – 5 23:40'],
  ['a night without an end', ['05T08:00'], '05T07:10', undefined, '5 06:00 – 5 22:00'],
  ['a bedtime after midnight', ['05T08:00'], '05T08:00', '06T00:30', '5 08:00 – 6 00:30'],
])('%s', (_, ratings, wake, bed, expected) => {
  // A missing wake time or bedtime becomes null. With only the waking at 07:10 known, both ends
  // fall back, giving 06:00 to 22:00.
  const sleep = { wakeTime: wake ? at(wake) : null, bedTime: bed ? at(bed) : null, night: null };
  const window = getChartWindow('2026-03-05', ratings.map(at), sleep);
  expect(window.map((time) => formatDate(time, 'd HH:mm')).join(' – ')).toBe(expected);
});
