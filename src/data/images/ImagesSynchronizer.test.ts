import { database } from '@/data/dbConfig/database';
import { LogsSchema } from '@/data/dbConfig/LogsSchema';
import { insert } from '@/lib/database/operations';
import { sendPhoto } from '@/platform/photoFile';

import { generateUploadUrlMutation } from './graphql/GenerateEntryImageSignedUploadUrl';
import { getAllImages } from './imageQueries';
import { syncAllImages, syncImages } from './ImagesSynchronizer';
import { createImage } from './ImagesWriter';

jest.mock('./preloadImage', () => ({ preloadImage: async () => {} }));
jest.mock('./graphql/GenerateEntryImageSignedUploadUrl');
jest.mock('@/platform/photoFile', () => ({
  photoExists: async (uri: string) => uri !== 'gone',
  sendPhoto: jest.fn(async () => 200),
}));

const send = jest.mocked(sendPhoto);
/** Stores photos under the keys that the app proposes, or under the given one. */
const keepUnder = (newKey?: string) =>
  jest.mocked(generateUploadUrlMutation).mockImplementation(async ({ defaultKey }) => {
    const fileKey = newKey ?? defaultKey ?? 'ann/new';
    return { fileKey, signedUrl: `https://store/${fileKey}` };
  });
const waiting = async () => (await getAllImages()).map(({ imageKey }) => imageKey);
const logs = async () => {
  const rows = await database.query(LogsSchema).sortBy('id').fetch();
  return rows.map((row) => [row.imageKey, row.isPendingForSync]);
};

beforeEach(async () => {
  keepUnder();
  send.mockClear();
  await database.write((writer) => writer.reset());
  await database.write((writer) =>
    writer.batch(['ann/1', 'ann/2'].map((imageKey) => insert(LogsSchema, { id: imageKey, imageKey }))),
  );
  await createImage('ann/1', 'one');
  await createImage('ann/2', 'two');
});

test('one photo that fails holds up no other, and its logs follow it to another key', async () => {
  keepUnder('ann/3');
  send.mockResolvedValueOnce(403);
  jest
    .mocked(generateUploadUrlMutation)
    .mockImplementationOnce(async () => ({ fileKey: 'ann/9', signedUrl: '' }));
  await expect(syncImages()).rejects.toThrow(
    '[handleSyncResultPromises] Dataset: images => Error: [uploadImage] Upload Failed',
  );
  expect(await waiting()).toEqual(['ann/9']);
  expect(await logs()).toEqual([
    ['ann/9', true],
    ['ann/3', true],
  ]);
  keepUnder('ann/8');
  expect(await syncAllImages()).toMatchObject({ deleted: 1 });
  expect(await waiting()).toEqual([]);
  expect((await logs())[0]).toEqual(['ann/8', true]);
  expect(send.mock.calls.at(-1)).toEqual(['one', 'https://store/ann/8']);
});

test('passes do not overlap, and a photo is sent once', async () => {
  await Promise.all([syncAllImages(), syncAllImages(), syncAllImages()]);
  expect(send).toHaveBeenCalledTimes(2);
  expect(await logs()).toEqual([
    ['ann/1', null],
    ['ann/2', null],
  ]);
});

test('a photo whose file is gone leaves the queue, and no other member gets a key without a name', async () => {
  await createImage('ann/4', 'gone');
  await createImage('undefined/5', 'five');
  await expect(syncAllImages()).rejects.toThrow("Image ann/4 doesn't exist locally");
  expect(await waiting()).toEqual([]);
  expect(send.mock.calls.at(-1)).toEqual(['five', 'https://store/ann/new']);
  await createImage('ann/4', 'x');
  await expect(createImage('ann/4', 'y')).rejects.toThrow('Image with image key ann/4 already exists');
});
