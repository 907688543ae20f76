/*
 * Checks which sleeps count as the nights on either side of 5 March, and which times are taken
 * from them. Each case lists its entries latest first, the order the search relies on.
 */
import { parseDate } from '@/lib/dateHelper/formatDate';
import { sampleEntry } from '@test/sampleEntry';

import { findSleepWindow } from './findSleepWindow';

const at = (text: string) => parseDate(`2026-03-${text}`).getTime();
const sleep = (from: string, to: string, sleepMetadata = {}) =>
  sampleEntry({
    id: from,
    type: 'SLEEP',
    timestamp: at(from),
    endTimestamp: at(to),
    payload: { sleepMetadata } as never,
  });

// Each case ends with the expected wake time and bedtime. In the first, the recorded 06:50 and
// 00:10 win over the entries' own 07:00 and 22:45, and the nap of one hour is passed over.
test.each([
  [
    'a night, a nap, and the next night',
    [
      sleep('05T22:45', '06T06:30', { fellAsleepAt: at('06T00:10') }),
      sleep('05T13:00', '05T14:00'),
      sleep('04T23:00', '05T07:00', { wokeUpAt: at('05T06:50') }),
    ],
    [at('05T06:50'), at('06T00:10')],
  ],
  ['a sleep in the middle of the day', [sleep('05T09:30', '05T13:30')], [null, null]],
  [
    'the night before, which began after midnight, while this evening is still to come',
    [sleep('05T00:30', '05T08:00')],
    [at('05T08:00'), null],
  ],
  [
    'two nights that began after midnight',
    [sleep('06T00:40', '06T08:00'), sleep('05T00:30', '05T08:00')],
    [at('05T08:00'), at('06T00:40')],
  ],
  [
    'no night before the day',
    [sleep('06T23:00', '07T07:00'), sleep('05T22:00', '06T07:00')],
    [null, at('05T22:00')],
  ],
  [
    'no night after the day',
    [sleep('06T20:00', '06T23:30'), sleep('04T23:00', '05T07:00')],
    [at('05T07:00'), null],
  ],
])('%s', (_, entries, [wakeTime, bedTime]) => {
  // The day ends at its last millisecond, and bedtimes after midnight are found beyond it.
  expect(findSleepWindow(entries, at('05'), at('05T23:59:59.999'))).toMatchObject({ wakeTime, bedTime });
});
