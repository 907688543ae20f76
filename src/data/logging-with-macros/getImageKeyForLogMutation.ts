import { getImageByImageKey } from '@/data/images/imageQueries';
import { createImage } from '@/data/images/ImagesWriter';
import type { LogImageInfo } from '@/data/images/LogImageInfo';
import { randomString } from '@/lib/stringUtils';

/** The keys under which chosen photos wait, so that a second try to save a meal uploads no photo twice. */
const queuedKeys = new WeakMap<LogImageInfo, string>();

/** Under which key the meal names its photo. A chosen photo is queued for upload. */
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
  const key = `${userId}/${randomString()}`;
  await createImage(key, selectedImage.uri);
  queuedKeys.set(selectedImage, key);
  return key;
}
