import { handleImageForLog } from '@/data/images/handleImageForLog';
import { getImageByImageKey } from '@/data/images/imageQueries';
import type { LogImageInfo } from '@/data/images/LogImageInfo';

/** The keys under which chosen photos wait, so that a second try to save a meal uploads no photo twice. */
const queuedKeys = new WeakMap<LogImageInfo, string>();

/** Under which key the meal names its photo. A chosen photo is queued for upload; it fails when that does. */
export async function getImageKeyForLogMutation({
  logImageKey,
  selectedImage,
  userId,
}: {
  userId: string;
  logImageKey: string | null;
  selectedImage: LogImageInfo | null;
}): Promise<string | null> {
  if (!selectedImage) return logImageKey;
  const queuedKey = queuedKeys.get(selectedImage);
  // A photo that was uploaded meanwhile has got another key, which no meal knows.
  if (queuedKey && (await getImageByImageKey(queuedKey))) return queuedKey;
  const { filename, uri: photoUri } = selectedImage;
  const key = await handleImageForLog({ userId, photoUri, filename });
  if (!key) throw new Error('The photo could not be queued for upload');
  queuedKeys.set(selectedImage, key);
  return key;
}
