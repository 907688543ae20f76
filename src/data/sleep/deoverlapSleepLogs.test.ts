/*
 * Checks which log stands for a night and when logs are left as they are. `night` builds a log
 * from clock times, and `pick` runs one day's range and returns names in the order of the result.
 */
import { deoverlapSleepLogs } from './deoverlapSleepLogs';

const night = (date: string, from: string, to: string, note: string | null = null, payload = '{}') => {
  const day = new Date(date);
  const end = new Date(`${date}T${to}`).getTime();
  const start = new Date(`${date}T${from}`);
  // Padded times compare as text: '22:00' is greater than '02:00', so that night began the day
  // before.
  if (from > to) start.setDate(start.getDate() - 1);
  return {
    name: `${from} ${note ?? ''}`.trim(),
    timestamp: start.getTime(),
    endTimestamp: end,
    note,
    payload,
    day,
  };
};
const pick = (date: string, ...logs: ReturnType<typeof night>[]) => {
  const from = new Date(`${date}T00:00`).getTime();
  return deoverlapSleepLogs(logs, from, from + 86_399_999).map(({ name }) => name);
};
const DETAILS = '{"sleepMetadata":{}}';

test.each([
  ['the time asleep counts, not the longer time in bed', '2025-03-12', ['21:00 INBED', '23:00'], ['23:00']],
  [
    'from April 2025 on both are nights of their own',
    '2025-05-12',
    ['21:00 INBED', '23:00'],
    ['21:00 INBED', '23:00'],
  ],
])('%s', (_, date, logs, expected) => {
  const nights = logs.map((log) => {
    const [from = '', note] = log.split(' ');
    return night(date, from, from === '21:00' ? '07:00' : '06:00', note);
  });
  expect(pick(date, ...nights)).toEqual(expected);
});

test('an interrupted night is its longer half; a nap stands alone; logs with details stay as they are', () => {
  const date = '2025-03-12';
  const halves = [night(date, '02:30', '07:00'), night(date, '22:00', '02:00')];
  const nap = night(date, '13:00', '14:00');
  // The halves lie 30 minutes apart, which truncates to 0 hours and joins them; 4.5 hours beat 4.
  // The nap starts six hours after 07:00, so it is a group of its own.
  expect(pick(date, nap, ...halves)).toEqual(['13:00', '02:30']);
  expect(pick(date, ...halves.map((half) => ({ ...half, payload: DETAILS })))).toEqual(['02:30', '22:00']);
  // Both halves end on the 12th, outside this range.
  expect(pick('2025-03-13', ...halves)).toEqual([]);
});
