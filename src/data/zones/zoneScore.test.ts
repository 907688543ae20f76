/*
 * Checks the displayed figure with its label, and the status of a zone at a fixed time. The cases
 * sit at the edges where a result changes.
 */
import { sampleEntry } from '@test/sampleEntry';

import type { UiZone } from './UiZone';
import { formatZoneScore, getZoneStatus, labelForZone } from './zoneScore';

// Version 1 is divided by ten and rounded, so 14 gives 1 and 15 gives 2. Version 2 passes
// unchanged, which lets 11 fall outside the labels.
test.each([
  [{ score: 14 }, 1, 'Big spike'],
  [{ score: 15, scoreVersion: 1 }, 2, 'Big spike'],
  [{ score: 94 }, 9, 'Stable response'],
  [{ score: 95 }, 10, 'Stable response'],
  [{}, 1, 'Big spike'],
  [{ score: 7, scoreVersion: 2 }, 7, 'Gentle rise'],
  [{ score: 0, scoreVersion: 2 }, 0, 'Big spike'],
  [{ score: 11, scoreVersion: 2 }, 11, 'No score'],
])('shows %j as %s, "%s"', (stats, score, label) => {
  expect(formatZoneScore({ stats })).toBe(score);
  expect(labelForZone(score)).toBe(label);
});

const now = new Date('2025-11-03T15:00').getTime();
const minutesAgo = (minutes: number) => now - minutes * 60_000;
const meal = sampleEntry({ timestamp: minutesAgo(180) });
const workout = sampleEntry({ type: 'EXERCISE', payload: { isStrenuous: true } });
const note = (age: number) => sampleEntry({ type: 'NOTE', timestamp: minutesAgo(age) });

// Entries stand newest first. The age 120 - 1/60 is one second short of two hours and still counts
// as pending; at 120 the wait is over.
test.each<[string, Pick<UiZone, 'entries' | 'stats'>]>([
  ['scoreWithheldStrenuousActivity', { entries: [workout, meal], stats: { score: 80 } }],
  ['scoreWithheldNoFood', { entries: [note(5)], stats: { score: 80 } }],
  ['scoreWithheldNoFood', { entries: [], stats: {} }],
  ['scoreAvailable', { entries: [note(5), meal], stats: { score: 0 } }],
  ['scorePendingZoneEnd', { entries: [note(120 - 1 / 60), meal], stats: {} }],
  ['scorePendingGlucose', { entries: [note(120), meal], stats: { mayUpdate: true } }],
  ['scoreWithheldDataGaps', { entries: [note(120), meal], stats: {} }],
])('is %s', (status, zone) => {
  // The status reads the clock, so it has to stand at `now`.
  jest.useFakeTimers({ now });
  expect(getZoneStatus(zone)).toBe(status);
  jest.useRealTimers();
});
