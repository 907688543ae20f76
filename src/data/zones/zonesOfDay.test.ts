/*
 * Runs queryZonesOfDay$ against the real database wrapper, writing zones and logs in one batch and
 * reading the first value of the live query. The cases cover zones over midnight, log types that
 * don't count, and logs shared by overlapping zones.
 */
import { firstValueFrom } from 'rxjs';

import { database } from '@/data/dbConfig/database';
import { LogsSchema } from '@/data/dbConfig/LogsSchema';
import { ZonesSchema } from '@/data/dbConfig/ZonesSchema';
import { insert } from '@/lib/database/operations';

import { queryZonesOfDay$ } from './zonesOfDay';

/**
 * A time without an offset is read as local time, so "03T21:00" is nine in the evening wherever
 * the tests run.
 */
const at = (time: string) => new Date(`2025-11-${time}`).getTime();
const zone = (pubId: string, start: string, end: string) =>
  insert(ZonesSchema, { pubId, state: 'active', rangeStart: at(start), rangeEnd: at(end) });
/**
 * The time doubles as the id, so expected entries read as times, and two logs in one test need
 * different times.
 */
const log = (time: string, type = 'FOOD') =>
  insert(LogsSchema, { pubId: time, type, state: 'active', timestamp: at(time) });

beforeEach(() => database.write((writer) => writer.reset()));

// Supper runs into the 4th, but its one log is on the 3rd, so the 4th leaves it out. Breakfast's
// log at exactly 07:00 shows that the start is inclusive.
test('a zone belongs to each day on which something in it was logged', async () => {
  await database.write((writer) =>
    writer.batch([
      zone('supper', '03T21:00', '04T00:30'),
      log('03T21:15'),
      zone('party', '04T22:30', '05T01:30'),
      log('04T23:50'),
      log('05T00:10', 'EXERCISE'),
      zone('water only', '04T12:00', '04T14:00'),
      log('04T12:30', 'WATER_INTAKE'),
      zone('breakfast', '04T07:00', '04T09:00'),
      log('04T07:00'),
    ]),
  );
  const zonesOf = async (day: string) =>
    (await firstValueFrom(queryZonesOfDay$(day))).map(({ id, entries }) => [id, entries.length]);
  expect(await zonesOf('2025-11-03')).toEqual([['supper', 1]]);
  expect(await zonesOf('2025-11-04')).toEqual([
    ['party', 2],
    ['breakfast', 1],
  ]);
  expect(await zonesOf('2025-11-05')).toEqual([['party', 2]]);
});

test('a log in two zones is listed once', async () => {
  await database.write((writer) =>
    writer.batch([
      zone('temp-1', '04T12:20', '04T14:20'),
      log('04T12:20', 'EXERCISE'),
      zone('lunch', '04T12:24', '04T15:00'),
      log('04T12:24'),
      log('04T13:06', 'EXERCISE'),
      zone('temp-2', '04T12:21', '04T12:24'),
    ]),
  );
  // The log at 12:24 lies in all three zones and goes to lunch; temp-2, left with nothing,
  // disappears.
  const zones = await firstValueFrom(queryZonesOfDay$('2025-11-04'));
  expect(zones.map(({ id, entries }) => [id, ...entries.map((entry) => entry.id)])).toEqual([
    ['lunch', '04T13:06', '04T12:24'],
    ['temp-1', '04T12:20'],
  ]);
});
