import { database } from '@/data/dbConfig/database';
import type { ImagesModel } from '@/data/dbConfig/ImagesSchema';
import { handleSyncResultPromises } from '@/data/sync/handleSyncResultPromises';
import type { SyncResult } from '@/data/sync/SyncResult';
import { logger } from '@/lib/instrumentation/logger';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { oneAtATime } from '@/lib/oneAtATime';
import { dropKeptPhotos } from '@/platform/keptPhotos';
import { photoExists } from '@/platform/photoFile';

import { generateUploadUrlMutation } from './graphql/GenerateEntryImageSignedUploadUrl';
import { getAllImages } from './imageQueries';
import { deleteImage, updateLogsWithNewImageKey } from './ImagesWriter';
import { preloadImage } from './preloadImage';
import { uploadImageToS3 } from './uploadImageToS3';

export const syncImages = () => handleSyncResultPromises('images', [syncAllImages]);

const ONE_DAY_MS = 24 * 60 * 60 * 1000;

/** A photo that was uploaded stays for a day, for the screens that still show it from here. */
function tidyUp(waiting: readonly ImagesModel[]): void {
  const inUse = waiting.map(({ localUrl }) => localUrl);
  dropKeptPhotos(inUse, Date.now() - ONE_DAY_MS).catch((error) => sendErrorReport(error, 'tidyUp'));
}

/** Uploads every photo that waits. One that fails keeps none of the others from it, but the pass fails at its end. */
export const syncAllImages = oneAtATime(async (): Promise<SyncResult> => {
  const { resets } = database;
  const images = await getAllImages();
  tidyUp(images);
  const failures: unknown[] = [];
  for (const image of images) await maybeUploadImage(image, resets).catch((error) => failures.push(error));
  if (failures.length) throw failures[0];
  return { created: 0, updated: 0, deleted: images.length };
});

/** For `resets` see `Database.write`. */
async function maybeUploadImage(image: ImagesModel, resets: number): Promise<void> {
  const { imageKey, localUrl } = image;
  if (!(await photoExists(localUrl))) {
    const message = `[maybeUploadImage] Image ${imageKey} doesn't exist locally. Deleting it.`;
    logger.error(message);
    await deleteImage(image, resets);
    throw new Error(message);
  }
  database.requireNoResetSince(resets); // the photo would go to whoever has signed in since
  // A key that was made while the member's id was missing would fit other members too.
  const defaultKey = imageKey.startsWith('undefined/') ? undefined : imageKey || undefined;
  const { fileKey, signedUrl } = await generateUploadUrlMutation({ defaultKey });
  if (imageKey && fileKey !== imageKey) await updateLogsWithNewImageKey(imageKey, fileKey, resets);
  await uploadImageToS3(localUrl, fileKey, signedUrl);
  preloadImage(fileKey).catch((error) =>
    logger.debug('[maybeUploadImage] Could not preload the image', { error }),
  );
  await deleteImage(image, resets);
}
