/*
 * Checks which days a changed log touches and which kind wins when a message names two, with the
 * expected days written as local dates.
 */
import { formatDate } from '@/lib/dateHelper/formatDate';
import { atTime } from '@test/atTime';

import { daysOfChangedLog, kindOf } from './readDataMessage';

/**
 * A text without a zone is read as local time, so the expected days hold in whatever zone the
 * tests run.
 */
const at = (text: string) => String(new Date(text).getTime());

test.each([
  [{ healthLogTimestamp: at('2025-06-14T23:30') }, '2025-06-14', '2025-06-14'],
  [
    { healthLogTimestamp: at('2025-06-14T23:30'), healthLogEndTimestamp: at('2025-06-15T06:00') },
    '2025-06-14',
    '2025-06-15',
  ],
  [{ healthLogTimestamp: 'soon' }, '2025-06-18', '2025-06-18'],
  [{ healthLogEndTimestamp: at('2025-06-15T06:00') }, '2025-06-18', '2025-06-18'],
])('%j touches %s to %s', (data, from, to) => {
  // Fixes the day that stands in for a missing or unreadable start.
  atTime('2025-06-18T12:00');
  expect(daysOfChangedLog(data).map((day) => formatDate(day))).toEqual([from, to]);
});

test('a changed log goes before a changed program', () => {
  expect(kindOf({ health_log_updated: '1', program_updated: '1' })).toBe('health_log_updated');
  expect(kindOf({ program_updated: '1' })).toBe('program_updated');
  expect(kindOf({ url: 'x' })).toBeUndefined();
});
