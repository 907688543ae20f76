import type { RefObject } from 'react';

import { logger } from '@/lib/instrumentation/logger';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import type { Camera } from '@/platform/camera/CameraPreview';
import { savePhoto } from '@/platform/photoLibrary';

import { getFileNameFromUri } from './getFileNameFromUri';
import { takePhotoWhenReady } from './takePhotoWhenReady';

const NO_SPACE =
  'Failed to write photo to disk. Ensure you have enough storage space available and try again. Restart your device if the problem persists.';
const IN_USE =
  'Camera unable to show preview. Please close other camera apps and try again.\n\nIf the problem persists, try restarting your phone.';

/** The words of Android and of iOS. */
const NO_ROOM = /no space left|out of space/i;

function explain(error: unknown): unknown {
  const { code, message = '' } = (error ?? {}) as { code?: unknown; message?: string };
  if (NO_ROOM.test(message)) {
    logger.error('[takePictureWithCamera] Failed to take photo', { code, message });
    return new Error(NO_SPACE, { cause: error });
  }
  const isInUse = message.includes('-11803') || message.includes('Cannot Record');
  return isInUse ? new Error(IN_USE, { cause: error }) : error;
}

/** A bare path becomes an address; those of a browser are one already. */
const toUri = (path: string) => (path.startsWith('/') ? `file://${path}` : path);

/** Takes a photo. Its failures are told in words that a member can use. */
export async function takePictureWithCamera(
  cameraRef: RefObject<Camera | null>,
  saveToCameraRoll: boolean,
): Promise<{ uri: string; fileName: string }> {
  const { path } = await takePhotoWhenReady(cameraRef).catch((error) => {
    throw explain(error);
  });
  const uri = toUri(path);
  if (saveToCameraRoll) savePhoto(uri).catch((error) => sendErrorReport(error, 'takePictureWithCamera'));
  // The picture that a browser gives has no name.
  return { uri, fileName: uri.startsWith('data:') ? `${Date.now()}.jpg` : getFileNameFromUri(uri) };
}
