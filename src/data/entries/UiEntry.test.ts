/*
 * Checks how a stored row becomes an entry, with its fallbacks for missing or damaged fields, and
 * how times, durations and heart rates are written.
 */
import { databaseEntryToUiEntry, type LogRow } from './databaseEntryToUiEntry';
import { formatEntryDuration, formattedHeartRateForEntry, timeInterval } from './entryTexts';

/**
 * Without a zone the text is read as local time, which is also what getHours uses to name a meal.
 */
const at = (time: string) => new Date(`2025-11-03T${time}`).getTime();

const row = (fields: Partial<LogRow>): LogRow => ({
  pubId: 'log',
  state: 'active',
  machineState: 'COMPLETE',
  type: 'FOOD_WITH_MACROS',
  timestamp: at('08:00'),
  ...fields,
});

// The times lie on both sides of the limits at 12 and 18 hours.
test.each([
  ['00:30', 'Morning meal'],
  ['11:59', 'Morning meal'],
  ['12:00', 'Afternoon meal'],
  ['17:59', 'Afternoon meal'],
  ['18:00', 'Evening meal'],
])('names an untitled meal at %s', (time, title) =>
  expect(databaseEntryToUiEntry(row({ timestamp: at(time), title: '' })).title).toBe(title),
);

// An empty note stays empty, but an empty title becomes undefined, as a NOTE gets no name by its
// time of day. The payload is cut-off JSON and is dropped without losing the log.
test('shows a log whose row is half empty or damaged', () => {
  const logged = jest.spyOn(console, 'error').mockImplementation();
  const entry = databaseEntryToUiEntry(row({ type: 'NOTE', title: '', note: '', payload: '{' }));
  expect(entry).toMatchObject({ note: '', isExcludedFromZone: false, isExcludedFromGlucoseStats: false });
  expect(entry.title).toBeUndefined();
  expect(entry.payload).toBeUndefined();
  logged.mockRestore();
});

test('writes times, durations and heart rates', () => {
  expect(timeInterval(at('07:05'), at('08:10'))).toBe('7:05 AM - 8:10 AM');
  expect(timeInterval(at('07:05'))).toBe('7:05 AM');
  expect(timeInterval(null, at('07:05'))).toBe('');
  expect([0, 59, 60, 61, 90.4].map(formatEntryDuration)).toEqual([
    '',
    '59 min',
    '1 hr',
    '1 hr 1 min',
    '1 hr 30 min',
  ]);
  expect([null, 72.5].map((value) => formattedHeartRateForEntry(value))).toEqual(['--', '73 bpm']);
  expect(formattedHeartRateForEntry(null, true)).toBe('-- bpm');
});
