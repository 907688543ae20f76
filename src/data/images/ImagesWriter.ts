import { database } from '@/data/dbConfig/database';
import { ImagesSchema } from '@/data/dbConfig/ImagesSchema';
import { LogsSchema } from '@/data/dbConfig/LogsSchema';
import { insert, remove, update } from '@/lib/database/operations';
import { logger } from '@/lib/instrumentation/logger';
import { keepPhoto } from '@/platform/keptPhotos';

import { getImageByImageKey } from './imageQueries';
import { noteNewImageKey } from './presentImageKeys';

/** Queues a photo for upload, which can be days away. The log names it by its key. For `resetsBefore` see `Database.write`. */
export async function createImage(imageKey: string, uri: string, resetsBefore?: number): Promise<void> {
  const localUrl = await keepPhoto(uri);
  await database.write(async (writer) => {
    if (await getImageByImageKey(imageKey))
      throw new Error(`[createImage] Image with image key ${imageKey} already exists`);
    await writer.batch([insert(ImagesSchema, { imageKey, localUrl })]);
  }, resetsBefore);
}

/** Takes a photo out of the queue. For `resetsBefore` see `Database.write`. */
export const deleteImage = (image: { readonly id: string }, resetsBefore?: number): Promise<void> =>
  database.write((writer) => writer.batch([remove(ImagesSchema, image)]), resetsBefore);

/**
 * The backend keeps a photo under another key: its logs take that, for the next push to send, and so does the
 * photo itself, or a second try would bring yet another key that no log knows. A log that comes with the old key later
 * on gets the new one from the pull.
 */
export async function updateLogsWithNewImageKey(
  oldImageKey: string,
  imageKey: string,
  resetsBefore?: number,
): Promise<void> {
  const context = { oldImageKey, newFileKey: imageKey };
  const written = database.write(async (writer) => {
    const image = await getImageByImageKey(oldImageKey);
    const logs = await database.query(LogsSchema).where({ imageKey: oldImageKey }).fetch();
    const logIds = logs.map(({ pubId }) => pubId);
    logger.info(`[updateLogsWithNewImageKey] Updating ${logs.length} log(s) with new imageKey`, {
      ...context,
      logIds,
    });
    await writer.batch([
      ...logs.map((log) => update(LogsSchema, log, { imageKey, isPendingForSync: true })),
      ...(image ? [update(ImagesSchema, image, { imageKey })] : []),
    ]);
    noteNewImageKey(oldImageKey, imageKey);
  }, resetsBefore);
  await written.catch((error) => {
    logger.error('[updateLogsWithNewImageKey] Failed to update logs with new imageKey', {
      ...context,
      error,
    });
    throw error;
  });
}
