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

test.each([
  [
    'a night, a nap, and the next night that begins after midnight by the clock of the phone',
    [
      sleep('05T22:45', '06T06:30', { fellAsleepAt: at('06T00:10') }),
      sleep('05T13:00', '05T14:00'),
      sleep('04T23:00', '05T07:00', { wokeUpAt: at('05T06:50') }),
    ],
    [at('05T06:50'), at('05T23:59:59.999')],
  ],
  ['a sleep in the middle of the day', [sleep('05T09:30', '05T13:30')], [null, null]],
  [
    'one that both begins and ends on the day',
    [sleep('05T00:30', '05T08:00')],
    [at('05T08:00'), at('05T00:30')],
  ],
])('%s', (_, entries, [wakeTime, bedTime]) => {
  expect(findSleepWindow(entries, at('05'), at('05T23:59:59.999'))).toMatchObject({ wakeTime, bedTime });
});
