import { logger } from '@/lib/instrumentation/logger';
import { takePictureOfScreen } from '@/platform/takePictureOfScreen';

/** The address of a picture of what is on the screen now, if it can be taken. */
export async function captureCurrentScreen(): Promise<string | null> {
  try {
    return await takePictureOfScreen(0.9);
  } catch (error) {
    logger.warn('[ShakeReport] Failed to capture screenshot', { error });
    return null;
  }
}
