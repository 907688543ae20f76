import { moveStart } from './logTimes';

const at = (time: string) => new Date(time).getTime();
const run = { timestamp: at('2026-05-20T17:00'), endTimestamp: at('2026-05-20T17:40') };

test.each([
  ['leaves the end', '2026-05-20T16:00', '2026-05-20T17:40'],
  ['leaves an end that is a day away', '2026-05-19T17:40', '2026-05-20T17:40'],
  ['takes along an end that would come too soon', '2026-05-20T17:36', '2026-05-20T18:16'],
  ['takes along an end that would be before it', '2026-05-22T07:00', '2026-05-22T07:40'],
  ['takes along an end that would be days away', '2026-04-29T17:00', '2026-04-29T17:40'],
  ['keeps the length over the start of summer time', '2026-03-08T01:45', '2026-03-08T03:25'],
  ['keeps the length over the end of summer time', '2025-11-02T01:45', '2025-11-02T01:25:00-05:00'],
])('a new start %s', (_, start, end) => {
  expect(moveStart(run, at(start))).toEqual({ timestamp: at(start), endTimestamp: at(end) });
});
