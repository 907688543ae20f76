/*
 * Checks the sentence for each kind of answer, with the clock held at noon so that relative texts
 * stay the same. `toEqual` is needed because one row expects a matcher instead of a plain string.
 */
import { atTime } from '@test/atTime';

import { getRefreshResultText } from './getRefreshResultText';

/**
 * Six and a half minutes after that noon, which date-fns rounds to 7.
 */
const in7 = new Date('2025-06-18T12:06:30').getTime();

test.each([
  [null, null],
  [{}, null],
  [{ recordsImported: 0 }, expect.stringContaining('found no new readings')],
  [{ recordsImported: 3 }, 'Sync successful.'],
  [
    { recordsImported: 3, mostRecentValue: new Date('2025-06-17T21:05').getTime() },
    'Sync successful, data imported through Yesterday, 9:05 PM',
  ],
  [{ error: 'rate_limited' }, 'Sync delayed. You can try again in 7 minutes.'],
  [{ error: 'rate_limited', nextAllowedScrape: in7 }, 'Sync delayed. You can try again in 7 minutes.'],
  [{ error: 'not_connected', recordsImported: 0 }, 'Sensor not connected.'],
  [{ error: 'vendor is down' }, 'Sync failed.'],
])('%j reads %s', (result, text) => {
  atTime('2025-06-18T12:00');
  expect(getRefreshResultText(result)).toEqual(text);
});
