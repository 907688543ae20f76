import { database } from '@/data/dbConfig/database';
import { getValidUri } from '@/lib/cameraHelpers/getValidUri';
import { logger } from '@/lib/instrumentation/logger';
import { showNotice } from '@/lib/notices';
import { randomString } from '@/lib/stringUtils';

import { createImage } from './ImagesWriter';

interface PhotoOfLog {
  userId?: string;
  photoUri: string;
  filename?: string | null;
  /** See `Database.write`. By default it is that of the call, for a photo takes its time. */
  resetsBefore?: number;
}

/** Queues a photo for upload and gives the key by which its log names it; nothing, and a word to the member, after a failure. */
export async function handleImageForLog({
  filename,
  photoUri,
  resetsBefore = database.resets,
  userId,
}: PhotoOfLog): Promise<string | undefined> {
  try {
    // Without a member's id the upload asks the backend for a key of its own.
    const key = `${userId || undefined}/${randomString()}`;
    await createImage(key, await getValidUri(photoUri, filename), resetsBefore);
    return key;
  } catch (error) {
    const message = error instanceof Error ? error.message : String(error);
    logger.error('[useSelectAndSetPictureForUpload]', { message });
    showNotice({ type: 'error', text1: 'Invalid image', text2: 'Please try again with a different file.' });
    return undefined;
  }
}
