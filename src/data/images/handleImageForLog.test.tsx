/*
 * Checks that a reset of the database between choosing a photo and queueing it leaves neither a
 * key nor a waiting photo.
 */
import { database } from '@/data/dbConfig/database';

import { handleImageForLog } from './handleImageForLog';
import { getAllImages } from './imageQueries';

test('a photo that is chosen just before a sign-out does not wait for the next member', async () => {
  const chosen = handleImageForLog({ userId: 'ann', photoUri: 'photo' });
  await database.write((writer) => writer.reset());
  expect(await chosen).toBeUndefined();
  expect(await getAllImages()).toEqual([]);
});
