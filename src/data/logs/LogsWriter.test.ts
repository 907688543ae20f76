/*
 * Drives the log writer against the app's database and reads the stored rows back. Tests write
 * through the writer's functions or insert rows directly where they need a log or zone in a given
 * state, then compare logs, their times or the temporary zones that follow from them. The database
 * is shared and emptied before each test, because rows left over would shift the times of new logs
 * and change which zones are created.
 */
import { database } from '@/data/dbConfig/database';
import { LogsSchema } from '@/data/dbConfig/LogsSchema';
import { ZonesSchema } from '@/data/dbConfig/ZonesSchema';
import { NutrientsProvider } from '@/data/gql/enums';
import { insert, update } from '@/lib/database/operations';

import { findEntriesByNoteAndTypes, getLogByPubId } from './logQueries';
import {
  changeLogTimeAndMarkItAsPending,
  createLogAndMarkItAsPending,
  editLogAndMarkItAsPending,
  markLogAsDeleted,
} from './LogsWriter';

/**
 * Without an offset in the text, the time is read as local time, so the cases hold in whatever
 * time zone the tests run.
 */
const at = (time: string) => new Date(`2025-06-18T${time}`).getTime();
const logs = () => database.query(LogsSchema).sortBy('createdAt').fetch();
/**
 * Pairs of start and end, in the order of their start. Expected lists have to name the earlier
 * zone first.
 */
const zones = async () => {
  const rows = await database.query(ZonesSchema).sortBy('rangeStart').fetch();
  return rows.map((zone) => [zone.rangeStart, zone.rangeEnd]);
};
const aiRequest = { description: 'two eggs', provider: NutrientsProvider.OpenAi };

beforeEach(() => database.write((writer) => writer.reset()));

// Both logs ask for the same time and differ in what is left out: the second has no payload and
// gets '{}', and its feature id comes as a text and is stored as the number 7.
test('a new log stands there at once, waits to be sent and keeps its id', async () => {
  await createLogAndMarkItAsPending({ type: 'WATER_INTAKE', timestamp: 5, payload: { volume: 8 } });
  await createLogAndMarkItAsPending({ type: 'WATER_INTAKE', timestamp: 5, connectedFeatureId: '7' });
  const [first, second] = await logs();
  expect(first).toMatchObject({
    pubId: expect.stringMatching(/^temp-\d+$/),
    isPendingForSync: true,
    state: 'active',
    machineState: 'COMPLETE',
    payload: '{"volume":8}',
    isAsyncAiDetectionLog: false,
  });
  expect(second).toMatchObject({ connectedFeatureId: 7, payload: '{}' });
  expect(second!.pubId).not.toBe(first!.pubId);
  // The row gets another pubId, as after sending. Someone who still holds the temporary one must
  // find the same row, so the lookup with the old pubId has to succeed although no row carries it
  // as pubId now.
  await database.write((writer) => writer.batch([update(LogsSchema, first!, { pubId: 'sent' })]));
  expect(await getLogByPubId(first!.pubId)).toMatchObject({ id: first!.id, pubId: 'sent' });
});

test('a quick meal becomes a plain one when it is edited without its request', async () => {
  const meal = { type: 'FOOD_WITH_MACROS', timestamp: at('12:00') };
  await createLogAndMarkItAsPending(meal, { ...aiRequest, image: { imageBase64: 'abc', imageKey: 'ann/1' } });
  const [quick] = await logs();
  // The request is spread over the row: description and picture get columns of their own, the
  // picture's key becomes the log's `imageKey`, and the provider goes into the payload.
  expect(quick).toMatchObject({
    machineState: 'ANALYZING',
    isAsyncAiDetectionLog: true,
    asyncAiDetectionMealDescription: 'two eggs',
    asyncAiDetectionBase64Image: 'abc',
    imageKey: 'ann/1',
    payload: '{"asyncAiProvider":"OPEN_AI"}',
  });
  // The pubId is still a temporary one, so the edit builds the whole offline row anew. Without a
  // request, that row has no trace of the AI, and the payload falls back to '{}' since the edit
  // hands none over.
  await editLogAndMarkItAsPending(quick!.pubId, { ...meal, title: 'Eggs' });
  expect(await logs()).toMatchObject([
    {
      machineState: 'COMPLETE',
      isAsyncAiDetectionLog: false,
      asyncAiDetectionMealDescription: null,
      asyncAiDetectionBase64Image: null,
      title: 'Eggs',
      payload: '{}',
    },
  ]);
});

test('an edit of a sent log keeps its state and clears only what is handed over empty', async () => {
  // The pubId is not a temporary one, so the edit takes the path for sent logs, which must leave
  // `machineState` alone: UNREVIEWED stays and does not become COMPLETE.
  const row = {
    id: 'a',
    pubId: 'a',
    state: 'active',
    machineState: 'UNREVIEWED',
    type: 'NOTE',
    clientTime: 3,
  };
  const texts = { title: 'Walk', note: 'Rain' };
  await database.write((writer) => writer.batch([insert(LogsSchema, { ...row, timestamp: 4, ...texts })]));
  // Both `timestamp` and `note` are there without a value, but only the note is cleared. A log
  // cannot do without its time, so 4 stays. Type and client time are not handed over and stay,
  // too.
  await editLogAndMarkItAsPending('a', { title: 'Run', timestamp: undefined, note: undefined });
  expect(await logs()).toMatchObject([
    { ...row, timestamp: 4, title: 'Run', note: null, isPendingForSync: true },
  ]);
  // Edits and deletions share one function for changing the row, so the message has to carry the
  // name of the function that was called.
  await expect(editLogAndMarkItAsPending('b', {})).rejects.toThrow(
    '[editLogAndMarkItAsPending] Log with pubId b not found',
  );
  await expect(markLogAsDeleted('b')).rejects.toThrow('[markLogAsDeleted] Log with pubId b not found');
});

test('a log whose time is taken begins and ends some milliseconds later, and a form that rounds changes nothing', async () => {
  // One second past the minute, because a full minute has a rule of its own that would shift the
  // first log as well.
  const walk = { type: 'EXERCISE', timestamp: at('10:00:01'), endTimestamp: at('10:40:01') };
  const times = async () => (await logs()).map(({ endTimestamp, timestamp }) => [timestamp, endTimestamp]);
  const shifted = (ms: number) => [at('10:00:01') + ms, at('10:40:01') + ms];
  await createLogAndMarkItAsPending(walk);
  await createLogAndMarkItAsPending(walk);
  // The third log begins elsewhere and is moved onto the taken time by an edit, so creating and
  // editing are both checked. The start goes to the next free millisecond, and the end moves by as
  // much: 0, 1 and 2.
  await createLogAndMarkItAsPending({ ...walk, timestamp: at('10:30') });
  const [first, second, third] = await logs();
  await editLogAndMarkItAsPending(third!.pubId, walk);
  expect(await times()).toEqual([shifted(0), shifted(1), shifted(2)]);
  // 09:00:01 is free, so the first log gets the times as given. That also frees 10:00:01 for the
  // next step.
  await editLogAndMarkItAsPending(first!.pubId, { ...walk, timestamp: at('09:00:01') });
  // The form gives 10:00:01 while the row has one millisecond more. That counts as the same time:
  // the second log keeps its extra millisecond even though 10:00:01 is free by now.
  await editLogAndMarkItAsPending(second!.pubId, { ...walk, title: 'Walk' });
  expect(await times()).toEqual([[at('09:00:01'), at('10:40:01')], shifted(1), shifted(2)]);
  await changeLogTimeAndMarkItAsPending(third!.pubId, {
    timestamp: at('10:00:01') + 2,
    endTimestamp: at('10:50:01'),
  });
  // The start is handed over as stored, with its 2 ms, and the new end without them. The end gets
  // the same 2 ms, so the length stays the 50 minutes that were chosen.
  expect((await times())[2]).toEqual([at('10:00:01') + 2, at('10:50:01') + 2]);
});

test('a full minute is left to meals that are built item by item, also when a log is moved there', async () => {
  const minute = at('10:00');
  for (const timestamp of [minute, minute + 7])
    await createLogAndMarkItAsPending({ type: 'NOTE', timestamp });
  const [first, second] = await logs();
  // The log at exactly 10:00 is moved off the minute, while the one 7 ms later is off it already
  // and stays untouched.
  expect([first!.timestamp % 60_000 > 0, second!.timestamp]).toEqual([true, minute + 7]);
  await changeLogTimeAndMarkItAsPending(second!.pubId, { timestamp: at('11:00') });
  // The exact shift is left open. It only has to be above zero and below a second, so that the
  // shown time remains 11:00.
  const later = (await logs())[1]!.timestamp - at('11:00');
  expect(later > 0 && later < 1000).toBe(true);
});

// A new zone lasts two hours unless another begins earlier; then it ends at the last full minute
// before that start. A start at 12:00:40 gives 12:00:00, and one at 11:00 gives 10:59. For the
// meal at 12:00:20 that minute would lie before the meal, so the zone ends where it begins. Within
// an existing zone, none is added.
test.each([
  ['no zone near', '10:30:40', [], [['10:30:40', '12:30:40']]],
  ['a zone around it', '10:30:40', [['10:00', '12:00']], []],
  ['a later zone', '10:30:40', [['12:00:40', '14:00:40']], [['10:30:40', '12:00:00']]],
  ['a short zone soon', '10:30:40', [['11:00', '12:00']], [['10:30:40', '10:59:00']]],
  ['a zone that is about to begin', '12:00:20', [['12:00:40', '14:00:40']], [['12:00:20', '12:00:20']]],
])('a meal with %s', async (_name, time, existing, expected) => {
  const range = ([from, to]: string[]) => [at(from!), at(to!)];
  const rows = existing
    .map(range)
    .map(([rangeStart, rangeEnd]) => ({ rangeStart, rangeEnd, state: 'active' }));
  await database.write((writer) => writer.batch(rows.map((row) => insert(ZonesSchema, row))));
  await createLogAndMarkItAsPending({ type: 'FOOD', timestamp: at(time) });
  // The new zones of these cases begin before the existing ones, so this order matches the sorting
  // by start. The existing zones must come out unchanged.
  expect(await zones()).toEqual([...expected, ...existing].map(range));
});

test('a temporary zone goes with the last log that needs it', async () => {
  await createLogAndMarkItAsPending({ type: 'FOOD', timestamp: at('10:00') });
  await createLogAndMarkItAsPending({ type: 'EXERCISE', timestamp: at('11:00') });
  // Water does not affect zones. It stays at 11:00 to the end of the test and must not keep a zone
  // alive there.
  await createLogAndMarkItAsPending({ type: 'WATER_INTAKE', timestamp: at('11:00') });
  const [meal, walk] = await logs();
  expect(await zones()).toHaveLength(1);
  // The walk at 11:00 still lies in the zone that the meal brought about, so the zone outlives the
  // meal.
  await markLogAsDeleted(meal!.pubId);
  expect(await zones()).toHaveLength(1);
  // Moving the walk does two things in one edit: it leaves the old zone without a log, which
  // removes it, and it creates a new one of two hours at the new time.
  await editLogAndMarkItAsPending(walk!.pubId, { type: 'EXERCISE', timestamp: at('19:00:01') });
  expect(await zones()).toEqual([[at('19:00:01'), at('21:00:01')]]);
  await markLogAsDeleted(walk!.pubId);
  expect(await zones()).toEqual([]);
});

test('a log that is stored counts as saved, whatever becomes of its zone', async () => {
  // Taken before the spy replaces it, since the spy's first call has to reach the database and
  // store the log.
  const { write } = database;
  const failing = jest
    .spyOn(database, 'write')
    .mockImplementationOnce(write)
    .mockRejectedValueOnce(new Error('Full'));
  await createLogAndMarkItAsPending({ type: 'FOOD', timestamp: at('10:00') });
  // Restored before the check, so that a failing check does not leave the spy to later tests.
  failing.mockRestore();
  expect(await logs()).toHaveLength(1);
});

test('finds logs whose title or note holds each word', async () => {
  const notes = [
    ['Mac & cheese', 'with peas'],
    ['Peas', null],
    ['Mac and cheese', null],
  ] as const;
  // The index serves as the time, so the results below read as positions in `notes`, with the
  // latest first.
  const rows = notes.map(([title, note], timestamp) => ({
    title,
    note,
    timestamp,
    type: 'FOOD',
    state: 'active',
  }));
  await database.write((writer) => writer.batch(rows.map((row) => insert(LogsSchema, row))));
  const find = async (text: string | null, limit?: number) =>
    (await findEntriesByNoteAndTypes(text, ['FOOD'], limit).fetch()).map(({ timestamp }) => timestamp);
  // A blank text or null does not filter; the limit then cuts the list from its latest end.
  expect(await find('  ')).toEqual([2, 1, 0]);
  expect(await find(null, 2)).toEqual([2, 1]);
  // Words are looked for one by one and without regard to case, so the "&" or "and" between them
  // does not matter.
  expect(await find('MAC cheese')).toEqual([2, 0]);
  // The words may be spread: "mac" is in the title and "peas" in the note.
  expect(await find('mac peas')).toEqual([0]);
  // Quotes and percent signs count as text to look for. No row holds them, so nothing is found.
  expect(await find("%' or 1=1 --")).toEqual([]);
});
