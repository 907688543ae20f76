/*
 * Tests how pulled zones meet the rows that are already stored. Logs are created first so that
 * temporary zones exist, then zones are stored or the clean-up runs, and the table is read back.
 * Each test begins with a reset database.
 */
import { database } from '@/data/dbConfig/database';
import { ZonesSchema } from '@/data/dbConfig/ZonesSchema';
import { createLogAndMarkItAsPending } from '@/data/logs/LogsWriter';

import { deleteTemporaryZones } from './temporaryZones';
import { upsertZonesFromRawObject, type Zone } from './upsertZonesFromRawObject';
import { getActiveZoneByPubIdQuery } from './zoneQueries';

/**
 * The figures of a zone without a score; a test overrides just those it needs.
 */
const noStats = {
  mayUpdate: null,
  final: null,
  score: null,
  scoreVersion: null,
  glucoseDelta: null,
  avg: null,
  timeAboveRange: null,
  peak: null,
  raw: null,
};
const zone = (pubId: string, start: number, stats: Partial<typeof noStats | Zone['stats']> = {}): Zone => ({
  pubId,
  state: 'active',
  range: [start, start + 60],
  stats: { ...noStats, ...stats },
  updatedAt: 7,
});
/**
 * Reads the count of resets at the call, thus after the reset in beforeEach.
 */
const store = (...zones: Zone[]) => upsertZonesFromRawObject(zones, database.resets);
/**
 * The second sort key settles the order of zones that share a start, such as a and b at 1000.
 */
const zones = () => database.query(ZonesSchema).sortBy('rangeStart').sortBy('pubId').fetch();

beforeEach(() => database.write((writer) => writer.reset()));

test('a temporary zone becomes the pulled one that begins with it, and its old id still finds it', async () => {
  await createLogAndMarkItAsPending({ type: 'FOOD', timestamp: 1000 });
  const [temporary] = await zones();
  // Zones a and b both begin with the temporary zone. The first takes its row, b gets a row of its
  // own, and c begins one later, so it does not match.
  await store(zone('a', 1000, { score: 40, raw: { gds: 3 } }), zone('b', 1000), zone('c', 1001));
  expect(await zones()).toMatchObject([
    { id: temporary!.id, pubId: 'a', score: 40, rawGds: 3, rangeEnd: 1060, updatedAt: 7 },
    { id: 'b', pubId: 'b', score: null },
    { id: 'c', pubId: 'c' },
  ]);
  expect(await getActiveZoneByPubIdQuery(temporary!.pubId).fetch()).toMatchObject([{ pubId: 'a' }]);
});

test('a score that is withdrawn goes', async () => {
  await store(zone('a', 1, { score: 40 }));
  await store({ ...zone('a', 1), updatedAt: 8 });
  expect(await zones()).toMatchObject([{ score: null, updatedAt: 8 }]);
});

test('after a sync only the logs that could not be sent keep their temporary zones', async () => {
  await createLogAndMarkItAsPending({ type: 'FOOD', timestamp: 1000 });
  await deleteTemporaryZones();
  expect(await zones()).toHaveLength(1);
  // Clears the pending flag directly in the table, which takes away the zone's reason to stay.
  await database.write((writer) => writer.execute([], ['update logs set is_pending_for_sync = 0']));
  await deleteTemporaryZones();
  expect(await zones()).toEqual([]);
});
