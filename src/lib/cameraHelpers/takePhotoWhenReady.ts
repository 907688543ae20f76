import type { RefObject } from 'react';

import { delay } from '@/lib/promiseHelper';
import type { Camera, Photo } from '@/platform/camera/CameraPreview';

const NOT_READY = 'Camera is not ready. Please wait a moment and try again.';
const LONGEST_WAIT_MS = 4000;
const PAUSE_MS = 50;

const isTooEarly = (error: unknown): boolean =>
  error instanceof Error && 'code' in error && String(error.code).endsWith('NOT_READY');

/** A hungry member presses the trigger before there is a picture. The photo is then taken as soon as there is. */
export async function takePhotoWhenReady(cameraRef: RefObject<Camera | null>): Promise<Photo> {
  for (const end = Date.now() + LONGEST_WAIT_MS; Date.now() < end;) {
    try {
      if (cameraRef.current) return await cameraRef.current.takePhoto();
    } catch (error) {
      if (!isTooEarly(error)) throw error;
    }
    await delay(PAUSE_MS);
  }
  throw new Error(NOT_READY);
}
