/*
 * Checks that the start of a member's data is 2020 while the cached member has none, is stored
 * once known, and from then on outlives that member.
 */
import { database } from '@/data/dbConfig/database';
import { type Me } from '@/data/user/getMe';
import { getMeFromCache } from '@/data/user/getMeFromCache';

import { datasetShouldStopSyncingBackwards, retrieveUserStartedAt } from './retrieveUserStartedAt';

jest.mock('@/data/user/getMeFromCache');

const answer = (startedAt: string | null) =>
  jest.mocked(getMeFromCache).mockResolvedValue({ me: { startedAt } as Me });

test('takes the start from the member once it is known, and 2020 until then', async () => {
  // A start kept from before would be returned without asking the mocked member, so the store is
  // emptied first.
  await database.write((writer) => writer.reset());
  answer(null);
  expect(await retrieveUserStartedAt()).toBe(Date.UTC(2020, 0, 1));
  answer('2024-05-06T07:08:09Z');
  const start = Date.UTC(2024, 4, 6, 7, 8, 9);
  expect(await retrieveUserStartedAt()).toBe(start);
  answer(null);
  expect(await retrieveUserStartedAt()).toBe(start);
  // Zero gives false although it lies before the start; the start itself counts as reached, one
  // millisecond later does not.
  expect(await Promise.all([0, start, start + 1].map(datasetShouldStopSyncingBackwards))).toEqual([
    false,
    true,
    false,
  ]);
});
