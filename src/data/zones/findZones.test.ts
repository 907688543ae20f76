/*
 * Fills the local database once with a few zones and logs, then runs a table of filters against
 * it. The ids found are joined to one string, which states both which zones match and in what
 * order.
 */
import { database } from '@/data/dbConfig/database';
import { LogsSchema } from '@/data/dbConfig/LogsSchema';
import { ZonesSchema } from '@/data/dbConfig/ZonesSchema';
import { insert } from '@/lib/database/operations';

import { findZones, type ZoneSearchFilter } from './findZones';

/**
 * As long as the list of types that make zones, so it sets no condition on types: "d" is found
 * although its only live log is water.
 */
const ALL = ['FOOD', 'FOOD_WITH_MACROS', 'EXERCISE', 'NOTE'];
const everything = { types: ALL, sortOrder: 'TIME_DESC', scoreGreaterThan: 0, scoreLessThan: 100 } as const;
const find = async (filter: Partial<ZoneSearchFilter> = {}, page = { limit: 9, offset: 0 }) =>
  (await findZones({ ...everything, ...filter }, page)).map(({ pubId }) => pubId).join('');

/** Each zone lasts from its number to half a unit later, and its logs lie within. */
const zones = [
  ['a', { score: 70 }, ['FOOD_WITH_MACROS', 'Pasta'], ['EXERCISE', 'Run']],
  ['b', { score: 10, scoreVersion: 2 }, ['NOTE', 'Pasta, 2 plates']],
  ['c', {}, ['FOOD_WITH_MACROS', 'Soup']],
  ['d', { score: 0 }, ['WATER_INTAKE', 'Water']],
  ['e', { score: 50 }],
] as const;

// "e" has only a deleted log and so is never found. Every zone holds a deleted "Pasta"; if those
// counted, the search for "PASTA" would also give "d" and "e".
beforeAll(() =>
  database.write((writer) =>
    writer.batch(
      zones.flatMap(([pubId, scored, ...logs], index) => [
        insert(ZonesSchema, { pubId, ...scored, state: 'active', rangeStart: index, rangeEnd: index + 0.5 }),
        ...logs.map(([type, title]) =>
          insert(LogsSchema, { type, title, state: 'active', timestamp: index + 0.5 }),
        ),
        insert(LogsSchema, { type: 'FOOD', title: 'Pasta', state: 'deleted', timestamp: index }),
      ]),
    ),
  ),
);

test('finds zones by their logs and scores, in the order and page asked for', async () => {
  // The 10 of "b" is on the later scale and counts as 100, above the 70 of "a", which itself lies
  // on the lower bound of its case. "c" has no score: it shows only with `includeNullScores` and
  // comes last in both score orders.
  const cases: [Partial<ZoneSearchFilter>, string][] = [
    [{}, 'dba'],
    [{ includeNullScores: true }, 'dcba'],
    [{ includeNullScores: true, sortOrder: 'SCORE_ASC' }, 'dabc'],
    [{ includeNullScores: true, sortOrder: 'SCORE_DESC' }, 'badc'],
    [{ scoreGreaterThan: 70, scoreLessThan: 100 }, 'ba'],
    [{ types: ['FOOD', 'FOOD_WITH_MACROS'] }, 'a'],
    [{ types: ['NOTE'] }, 'b'],
    [{ keyword: 'PASTA' }, 'ba'],
    [{ keyword: 'pasta! 2' }, 'b'],
    [{ keyword: 'pasta', types: ['EXERCISE'] }, ''],
    [{ keyword: ' ' }, 'dba'],
    [{ keyword: "x' OR 1=1 --" }, ''],
  ];
  // The filter is compared along with the result so that a failure shows which case it was.
  for (const [filter, expected] of cases) expect([filter, await find(filter)]).toEqual([filter, expected]);
  expect(await find({}, { limit: 1, offset: 1 })).toBe('b');
  await expect(find({ types: ['SLEEP'] })).rejects.toThrow('Invalid type SLEEP');
});
