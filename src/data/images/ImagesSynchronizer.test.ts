/*
 * Checks that queued photos reach the backend and that logs follow a photo whose key changes on
 * the way. The file layer is mocked, so the uri of a photo doubles as its content: 'photo 0' is
 * what the PUT sends and what `pictures` reads back. `waiting` lists the keys still in the queue.
 * The pictures and the local database are emptied before each test, and the member is signed in
 * again.
 */
import { database } from '@/data/dbConfig/database';
import { LogsSchema } from '@/data/dbConfig/LogsSchema';
import { createMeal } from '@/data/logs/createMeal';
import { createLogAndMarkItAsPending } from '@/data/logs/LogsWriter';
import { syncLogs } from '@/data/logs/syncLogs';
import { syncPendingLogs } from '@/data/logs/syncPendingLogs';
import { useSession } from '@/data/session/useSession';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { withStandIn } from '@test/withStandIn';

import { getAllImages } from './imageQueries';
import { syncAllImages, syncImages } from './ImagesSynchronizer';
import { createImage } from './ImagesWriter';

jest.mock('./preloadImage', () => ({ preloadImage: async () => {} }));
// The uri 'gone' plays a file that no longer exists. A refused upload comes back as a status
// number, while one without a connection rejects, so the tests can bring about both kinds of
// failure.
jest.mock('@/platform/photoFile', () => ({
  photoExists: async (uri: string) => uri !== 'gone',
  sendPhoto: async (body: string, address: string) => (await fetch(address, { method: 'PUT', body })).status,
}));

const standIn = withStandIn();
const pictures = () =>
  Object.entries(standIn().world.written.pictures).map(([key, { base64 }]) => [key, atob(base64)]);
const waiting = async () => (await getAllImages()).map(({ imageKey }) => imageKey);
const logs = () => database.query(LogsSchema).sortBy('timestamp').fetch();

beforeEach(async () => {
  standIn().world.change((written) => (written.pictures = {}));
  await database.write((writer) => writer.reset());
  await signInWithPassword('ben@example.com', 'sample-password');
  useSession.setState({ loggedIn: true });
});

test('one photo that fails holds up no other, and its log follows it to another key', async () => {
  for (const [index, imageKey] of ['ben/1', 'ben/2'].entries()) {
    await createImage(imageKey, `photo ${index}`);
    await createLogAndMarkItAsPending({ type: 'EXERCISE', timestamp: 1000 + index, imageKey });
  }
  // Sends the logs under their first keys, so that the backend holds 'ben/1' before the photo gets
  // another one.
  await syncPendingLogs();
  // The refusal hits the upload of 'ben/1'. The pass still has to send 'ben/2' and reject at its
  // end, with the failed photo left in the queue.
  standIn().fail({ on: 'PUT picture', status: 403 });
  await expect(syncImages()).rejects.toThrow(
    '[handleSyncResultPromises] Dataset: images => Error: [uploadImage] Upload Failed',
  );
  expect(await waiting()).toEqual(['ben/1']);
  expect(pictures()).toEqual([['ben/2', 'photo 1']]);

  // Lets the backend answer with a key other than the one asked for. The local log must then name
  // the key under which the photo was stored.
  standIn().fail({ on: 'GenerateEntryImageSignedUploadUrl', otherKey: true });
  expect(await syncAllImages()).toMatchObject({ deleted: 1 });
  expect(await waiting()).toEqual([]);
  const [log] = await logs();
  expect(log?.imageKey).not.toBe('ben/1');
  expect(pictures()).toEqual([
    ['ben/2', 'photo 1'],
    [log?.imageKey, 'photo 0'],
  ]);
  // The backend still has the log with its old key, so the change of key must have made the log
  // pending again for this sync to send it.
  await syncPendingLogs();
  const [ben] = Object.values(standIn().world.written.diaries);
  expect(Object.values(ben?.logs ?? {})).toMatchObject([{ imageKey: log?.imageKey }, { imageKey: 'ben/2' }]);
});

test('a meal that was on its way while its photo got another key takes that one, also on the backend', async () => {
  await createImage('ben/1', 'photo');
  standIn().fail({ on: 'GenerateEntryImageSignedUploadUrl', otherKey: true });
  await syncAllImages();
  // The photo has already left the queue under its new key while the meal still names 'ben/1'. The
  // change from the old key must therefore outlast the upload.
  await createMeal({
    draft: 'meal 1',
    meal: { version: '1', log_timestamp: Date.now() - 60_000, title: 'Soup', imageKey: 'ben/1', items: [] },
  });
  await syncLogs();
  const [[key]] = pictures() as [[string]];
  expect((await logs()).at(-1)).toMatchObject({ title: 'Soup', imageKey: key, isPendingForSync: false });
  const [ben] = Object.values(standIn().world.written.diaries);
  expect(Object.values(ben?.logs ?? {}).at(-1)).toMatchObject({ title: 'Soup', imageKey: key });
});

test('a failed upload under a new key goes on with that key', async () => {
  await createImage('ben/1', 'photo');
  await createLogAndMarkItAsPending({ type: 'EXERCISE', timestamp: 1000, imageKey: 'ben/1' });
  standIn().fail({ on: 'GenerateEntryImageSignedUploadUrl', otherKey: true });
  // Two failures in a row: another key is handed out, then the upload to it finds no connection.
  // The log and the queue must both hold the new key by then, so that the retry goes on with it.
  standIn().fail({ on: 'PUT picture', offline: true });
  await expect(syncAllImages()).rejects.toThrow('[uploadImage] Upload Failed');
  const [log] = await logs();
  expect(await waiting()).toEqual([log?.imageKey]);
  await syncAllImages();
  expect(pictures()).toEqual([[log?.imageKey, 'photo']]);
});

test('passes do not overlap, and a photo is sent once', async () => {
  const count = () => standIn().requests.filter(({ name }) => name === 'PUT picture').length;
  const before = count();
  await createImage('ben/1', 'photo');
  // Three passes are started at once for one queued photo, and the count must rise by exactly one.
  await Promise.all([syncAllImages(), syncAllImages(), syncAllImages()]);
  expect(count() - before).toBe(1);
});

test('a photo whose file is gone leaves the queue, and one without a name gets a key of its own', async () => {
  await createImage('ben/4', 'gone');
  // A key that begins with 'undefined' stands for a photo without a name, and the stored key must
  // no longer contain that word.
  await createImage('undefined/5', 'photo');
  await expect(syncAllImages()).rejects.toThrow("Image ben/4 doesn't exist locally");
  expect(await waiting()).toEqual([]);
  expect(pictures()).toEqual([[expect.not.stringContaining('undefined'), 'photo']]);
  // The key is free again once its photo has left the queue. While a photo waits under it, a
  // second one is refused.
  await createImage('ben/4', 'photo');
  await expect(createImage('ben/4', 'photo')).rejects.toThrow('Image with image key ben/4 already exists');
});
