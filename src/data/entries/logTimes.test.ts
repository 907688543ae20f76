/*
 * Checks when a new start leaves the end of a log alone and when it takes the end along.
 */
import { moveStartOfLog } from './logTimes';

const at = (time: string) => new Date(time).getTime();
const run = { timestamp: at('2026-05-20T17:00'), endTimestamp: at('2026-05-20T17:40') };

// The run lasts 40 minutes. A start at 17:36 leaves only 4 of them, less than the shortest log, so
// the end moves to 18:16. In March the clock skips an hour, so 01:45 plus 40 minutes is 03:25.
test.each([
  ['leaves the end', '2026-05-20T16:00', '2026-05-20T17:40'],
  ['on the day before takes the end along', '2026-05-19T19:00', '2026-05-19T19:40'],
  ['takes along an end that would come too soon', '2026-05-20T17:36', '2026-05-20T18:16'],
  ['takes along an end that would be before it', '2026-05-22T07:00', '2026-05-22T07:40'],
  ['takes along an end that would be days away', '2026-04-29T17:00', '2026-04-29T17:40'],
  ['keeps the length over the start of summer time', '2026-03-08T01:45', '2026-03-08T03:25'],
  ['keeps the length over the end of summer time', '2025-11-02T01:45', '2025-11-02T01:25:00-05:00'],
])('a new start %s', (_, start, end) => {
  expect(moveStartOfLog('EXERCISE', run, at(start))).toEqual({ timestamp: at(start), endTimestamp: at(end) });
});

// The party's new start falls on the day of its end, so that end may stay. The night's falls on
// neither of its days; only its type spares the end.
test.each([
  [
    'a party that went on after midnight',
    'LIFESTYLE',
    '2026-05-19T22:00',
    '2026-05-20T01:00',
    '2026-05-20T00:10',
  ],
  ['a night', 'SLEEP', '2026-05-20T00:30', '2026-05-20T07:00', '2026-05-19T23:30'],
])('%s keeps its end over midnight', (_, type, timestamp, end, start) => {
  const times = { timestamp: at(timestamp), endTimestamp: at(end) };
  expect(moveStartOfLog(type, times, at(start))).toEqual({ timestamp: at(start), endTimestamp: at(end) });
});
