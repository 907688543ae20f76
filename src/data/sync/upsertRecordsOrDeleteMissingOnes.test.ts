/*
 * Runs two answers and then an empty one against the same range, start times 10 to 19, and checks
 * which rows change, stay or go. Rows 1 and 5 lie outside that range and show that it limits only
 * the removal, not the storing.
 */
import { AnomaliesSchema } from '@/data/dbConfig/AnomaliesSchema';
import { database } from '@/data/dbConfig/database';
import { between } from '@/lib/database/match';

import { upsertRecordsOrDeleteMissingOnes } from './upsertRecordsOrDeleteMissingOnes';

const rows = () => database.query(AnomaliesSchema).sortBy('id').fetch();
const apply = (...records: { id: string; type?: string; startTime?: number | null }[]) =>
  upsertRecordsOrDeleteMissingOnes(
    AnomaliesSchema,
    database.query(AnomaliesSchema).where({ startTime: between(10, 19) }),
    records,
    database.resets,
  );

beforeEach(() => database.write((writer) => writer.reset()));

test('makes the range equal to the answer and writes only what differs', async () => {
  // Id 4 comes twice, and the first one is kept: the later check finds it as "rise" at 13.
  await apply(
    { id: '1', type: 'rise', startTime: 5 },
    { id: '2', type: 'rise', startTime: 11 },
    { id: '3', type: 'rise', startTime: 12 },
    { id: '4', type: 'rise', startTime: 13 },
    { id: '4', type: 'the same once more', startTime: 14 },
  );
  const before = await rows();
  await apply(
    { id: '2', type: 'fall' },
    { id: '4', type: 'rise', startTime: 13 },
    { id: '5', startTime: 30 },
  );
  const after = await rows();
  expect(after).toMatchObject([
    { id: '1' },
    { id: '2', type: 'fall', startTime: 11 },
    { id: '4', type: 'rise', startTime: 13 },
    { id: '5', endTime: null },
  ]);
  // Rows 1 and 4 must be equal in every column, `updatedAt` included, which shows that they were
  // not written again.
  expect([after[0], after[2]]).toEqual([before[0], before[3]]);
  expect(after[1]!.updatedAt).toBeGreaterThan(before[1]!.updatedAt);
  // An empty answer empties the range: 2 and 4 go, while 1 at 5 and 5 at 30 stay.
  await apply();
  expect((await rows()).map(({ id }) => id)).toEqual(['1', '5']);
});
