/*
 * Renders hooks that follow a zone, the zone around a time, or a log, then writes to the local
 * tables and waits for the hooks to show the change. Nothing is fetched anew by hand, so each step
 * passes only if the hook notices the write itself. The database is emptied before each test,
 * which lets ids be used again.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { database } from '@/data/dbConfig/database';
import { type LogsModel, LogsSchema } from '@/data/dbConfig/LogsSchema';
import { ZonesSchema } from '@/data/dbConfig/ZonesSchema';
import { useEntryById } from '@/data/entries/useEntryById';
import { insert, type Operation, update } from '@/lib/database/operations';

import { useZoneById } from './useZoneById';
import { useZoneForEntry } from './useZoneForEntry';

const write = (...operations: Operation[]) => act(() => database.write((writer) => writer.batch(operations)));
/**
 * The given fields come last, so they can replace the type and the other defaults.
 */
const log = (id: string, timestamp: number, fields: Partial<LogsModel> = {}) =>
  insert(LogsSchema, { id, pubId: id, state: 'active', type: 'FOOD_WITH_MACROS', timestamp, ...fields });
const zone = (id: string, rangeStart: number, rangeEnd: number) =>
  insert(ZonesSchema, { id, pubId: id, state: 'active', rangeStart, rangeEnd });

beforeEach(() => database.write((writer) => writer.reset()));

test('follows a zone, its range and the logs in it', async () => {
  await write(zone('zone', 100, 200), log('meal', 100));
  const { result } = renderHook(() => useZoneById('zone'));
  const isShown = (score: number | undefined, ...entries: string[]) =>
    waitFor(() => {
      expect(result.current.value?.entries.map(({ id }) => id)).toEqual(entries);
      expect(result.current.value?.stats.score).toBe(score);
    });
  await isShown(undefined, 'meal');
  // Both logs lie within 100 to 200, but only the walk becomes an entry. As the newer one it
  // stands before the meal.
  await write(log('walk', 180, { type: 'EXERCISE' }), log('water', 180, { type: 'WATER_INTAKE' }));
  await isShown(undefined, 'walk', 'meal');
  // Moves the end to just before the walk at 180. No log changes here, so the hook has to look up
  // the logs again when the range does.
  await write(update(ZonesSchema, { id: 'zone' }, { rangeEnd: 179 }));
  await isShown(undefined, 'meal');
  await write(update(ZonesSchema, { id: 'zone' }, { score: 80 }));
  await isShown(80, 'meal');
  // The row stays in the table; its state alone makes the zone count as not found.
  await write(update(ZonesSchema, { id: 'zone' }, { state: 'deleted' }));
  await waitFor(() => expect(result.current.error?.message).toBe('Zone with zone not found'));
});

test('finds the zone around a log, the later one where two meet', async () => {
  await write(zone('early', 100, 200), zone('late', 200, 300));
  const { rerender, result } = renderHook(({ time }: { time: number }) => useZoneForEntry(time), {
    initialProps: { time: 0 },
  });
  // A time of 0 asks for nothing: the hook is at rest at once, with neither value nor error. A
  // time such as 400, which no zone holds, ends in an error instead.
  expect(result.current).toEqual({ isLoading: false, error: null, value: null });
  // 200 is the end of one zone and the start of the other. Both hold it, as bounds belong to the
  // range, and the later zone wins.
  rerender({ time: 200 });
  await waitFor(() => expect(result.current.value?.id).toBe('late'));
  rerender({ time: 400 });
  await waitFor(() => expect(result.current.error?.message).toBe('Zone for entry not found'));
});

test('stays with a log whose "temp-" id the backend replaces', async () => {
  await write(log('temp-1', 100, { type: 'NOTE' }));
  // Gathers each id or error message shown once loading is over, in order and without repeats. A
  // "not found" that appears only briefly while the id changes would stay in here and fail the
  // last check.
  const seen = new Set<string | undefined>();
  const { result } = renderHook(() => {
    const state = useEntryById('temp-1');
    if (!state.isLoading) seen.add(state.error?.message ?? state.value?.id);
    return state;
  });
  // The log has to be shown under its first id before that is replaced, or "temp-1" would be
  // missing from what was seen.
  await waitFor(() => expect(result.current.value).not.toBeNull());
  // Only `pubId` changes and the local id stays, so the hook, still asked for "temp-1", goes on to
  // give the same log as "sent".
  await write(update(LogsSchema, { id: 'temp-1' }, { pubId: 'sent' }));
  await waitFor(() => expect([...seen]).toEqual(['temp-1', 'sent']));
});

test('says that a log never was', async () => {
  const { result } = renderHook(() => useEntryById('temp-999999'));
  await waitFor(() => expect(result.current.error?.message).toBe('Entry with id temp-999999 not found'));
});
