export const CAMERA_NOT_READY = 'Camera is not ready. Please wait a moment and try again.';

const LONGEST_WAIT_MS = 4000;
const PAUSE_MS = 50;

const isTooEarly = (error: unknown): boolean =>
  error instanceof Error && 'code' in error && String(error.code).endsWith('NOT_READY');

/** A hungry member presses the trigger before the picture is there. The photo is then taken as soon as it is. */
export async function whenReady<Photo>(isReady: () => boolean, take: () => Promise<Photo>): Promise<Photo> {
  for (const end = Date.now() + LONGEST_WAIT_MS; Date.now() < end;) {
    try {
      if (isReady()) return await take();
    } catch (error) {
      if (!isTooEarly(error)) throw error;
    }
    await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
  }
  throw new Error(CAMERA_NOT_READY);
}
