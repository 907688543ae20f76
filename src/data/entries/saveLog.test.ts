/*
 * Runs saveLog against the real local database and reads back the stored row. Most tests put a log
 * there directly with store, then change it in one of two ways: moveTo goes the way of a mere time
 * change, while a direct call with an id goes the way of a full edit. The difference matters,
 * because a time change must leave everything that the editor merely displays unsaved.
 */
import { database } from '@/data/dbConfig/database';
import { type LogsModel, LogsSchema } from '@/data/dbConfig/LogsSchema';
import { createLogAndMarkItAsPending } from '@/data/logs/LogsWriter';
import { insert } from '@/lib/database/operations';

import { databaseEntryToUiEntry } from './databaseEntryToUiEntry';
import type { LogSaveValues } from './LogSaveValues';
import { saveLog } from './saveLog';

const at = (time: string) => new Date(`2025-11-03T${time}`).getTime();
/**
 * The first row of the table, so a test should keep to one log. On an empty table it gives
 * undefined in spite of the exclamation mark, which the water test relies on.
 */
const stored = async () => (await database.query(LogsSchema).fetch())[0]!;
const payload = async () => JSON.parse((await stored()).payload ?? '');

/**
 * Writes the row past saveLog, so that a test can start from states the form would not produce.
 * The fixed id is the one that the edits below pass.
 */
const store = (fields: Partial<LogsModel>) =>
  database.write((writer) =>
    writer.batch([
      insert(LogsSchema, { id: 'log', pubId: 'log', state: 'active', timestamp: at('08:00'), ...fields }),
    ]),
  );
/** What an editor of the time hands over: all that is on show, with a new time. */
const moveTo = async (time: string, endTimestamp?: number) => {
  const { machineState: _, ...entry } = databaseEntryToUiEntry(await stored());
  return saveLog({ ...entry, timestamp: at(time), endTimestamp, isTimeChange: true });
};

beforeEach(() => database.write((writer) => writer.reset()));

// The title on show is made from the hour when none is stored: 08:00 gives Morning meal, 19:00
// Evening meal. Had the move saved the shown title, it would still read Morning meal afterwards.
test('a new time leaves a meal without title, photo, flags and anomaly as they are', async () => {
  const meal = { type: 'FOOD_WITH_MACROS', title: null, imageKey: 'ann/1', connectedFeatureId: 7 };
  await store({ ...meal, isExcludedFromZone: true });
  expect(databaseEntryToUiEntry(await stored()).title).toBe('Morning meal');
  // Both times come back, the old one first, since the days of both are touched.
  expect(await moveTo('19:00')).toEqual([at('08:00'), at('19:00')]);
  expect(await stored()).toMatchObject({ ...meal, isExcludedFromZone: true, isPendingForSync: true });
  expect(databaseEntryToUiEntry(await stored()).title).toBe('Evening meal');
});

test('a new time leaves the text of an untitled note', async () => {
  await store({ type: 'NOTE', note: 'slept badly' });
  await moveTo('19:00');
  expect(await stored()).toMatchObject({ note: 'slept badly', title: null });
});

test('a new time drops the heart rate of the old one only', async () => {
  const kept = { isStrenuous: true, icon: 'pool' };
  await store({ type: 'EXERCISE', payload: JSON.stringify({ ...kept, metricStats: { heartRate: {} } }) });
  await moveTo('19:00:01', at('20:00:01'));
  // The payload is compared as text, so the order of the remaining keys counts too.
  expect(await stored()).toMatchObject({ endTimestamp: at('20:00:01'), payload: JSON.stringify(kept) });
});

// The end is handed over with the edit all the same; the new type is what removes it.
test('an exercise that becomes a note lasts no longer', async () => {
  await store({ type: 'EXERCISE', title: 'Run', endTimestamp: at('08:45') });
  await saveLog({ id: 'log', type: 'NOTE', title: 'Run', timestamp: at('08:00'), endTimestamp: at('08:45') });
  expect((await stored()).endTimestamp).toBeNull();
});

test('a meal that waits for its analysis can be moved', async () => {
  const request = { description: 'two eggs', image: { imageBase64: 'abc', imageKey: 'ann/1' } };
  await createLogAndMarkItAsPending({ type: 'FOOD_WITH_MACROS', timestamp: at('08:00') }, request);
  const before = await stored();
  await moveTo('19:00');
  const { timestamp, updatedAt } = await stored();
  // Only the two fields taken from the new row may differ. Everything else, the waiting request
  // included, has to equal the row from before the move.
  expect(await stored()).toEqual({ ...before, timestamp, updatedAt });
});

const swim: LogSaveValues = { id: 'log', type: 'EXERCISE', title: 'Swim', timestamp: at('08:00') };
/**
 * The stored payload is strenuous while the edits say false, so the test also shows that the form
 * wins where both have a value.
 */
const SWUM = { icon: 'pool', isImportedFromHealthApp: true, isStrenuous: true, metricStats: { steps: {} } };

// The last column lists, in alphabetical order, the stored keys that must survive. The two keys
// that the edit itself may write are taken out before the comparison.
test.each([
  ['keeps what the form does not know', {}, ['icon', 'isImportedFromHealthApp', 'metricStats']],
  [
    'that only rounds the time keeps all',
    { timestamp: at('08:00') - 1 },
    ['icon', 'isImportedFromHealthApp', 'metricStats'],
  ],
  ['drops the heart rate with the time', { endTimestamp: at('09:00') }, ['icon', 'isImportedFromHealthApp']],
  ['drops the icon with the title', { title: 'Run' }, ['isImportedFromHealthApp', 'metricStats']],
  ['starts afresh with another type', { type: 'NOTE' }, []],
])('an edit %s', async (_name, changes, kept) => {
  await store({ type: 'EXERCISE', title: 'Swim', payload: JSON.stringify(SWUM) });
  await saveLog({ ...swim, isStrenuous: false, ...changes });
  const { isStrenuous, userCreatedISOTime, ...rest } = await payload();
  expect(Object.keys(rest).sort()).toEqual(kept);
  // With another type nothing of the old payload is carried over, and a note has no such flag.
  expect(isStrenuous).toBe('type' in changes ? undefined : false);
  expect(userCreatedISOTime).toMatch(/Z$/);
});

// In the first case the form still holds the old key ann/1, but keepsPhoto makes the stored
// ann/new win. In the second the photo was removed, so null is saved.
test.each([
  [{ keepsPhoto: true, imageKey: 'ann/1' }, 'ann/new'],
  [{ imageKey: null }, null],
])(
  'a photo that the backend files anew while its log is edited stays, unless it was changed: %j',
  async (photo, expected) => {
    await store({ type: 'NOTE', title: 'Tired', imageKey: 'ann/new' });
    await saveLog({ id: 'log', type: 'NOTE', title: 'Rested', timestamp: at('08:00'), ...photo });
    expect(await stored()).toMatchObject({ title: 'Rested', imageKey: expected });
  },
);

// The note survives as long as the title is the same, even when the time changes. A new title
// replaces the note as well, because the form had shown the title alone.
test('an edit leaves a note that says more than the title', async () => {
  await store({ type: 'NOTE', title: 'Tired', note: 'slept for four hours' });
  await saveLog({ id: 'log', type: 'NOTE', title: 'Tired', timestamp: at('09:00') });
  expect(await stored()).toMatchObject({ title: 'Tired', note: 'slept for four hours' });
  await saveLog({ id: 'log', type: 'NOTE', title: 'Awake', timestamp: at('09:00') });
  expect(await stored()).toMatchObject({ title: 'Awake', note: 'Awake' });
});

test('stores water with its volume and refuses what is none', async () => {
  const water: LogSaveValues = { type: 'WATER_INTAKE', timestamp: at('08:00') };
  for (const waterVolumeOz of [0, NaN, undefined])
    await expect(saveLog({ ...water, waterVolumeOz })).rejects.toThrow('greater than zero');
  await expect(saveLog({ ...water, type: 'WEIGHT' })).rejects.toThrow('WEIGHT');
  // The refused saves must not have left a row behind.
  expect(await stored()).toBeUndefined();
  // The volume is stored in the unit it was entered in, 250 mL, not as the 8 ounces passed beside
  // it.
  await saveLog({ ...water, waterVolumeOz: 8, waterVolume: { volume: 250, unit: 'mL' } });
  expect(await payload()).toMatchObject({ volume: 250, unit: 'mL', source: 'tidera' });
});
