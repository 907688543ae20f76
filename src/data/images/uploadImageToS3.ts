/*
 * Sends one photo file and turns a failed send into an error whose text leaves out the signed
 * address.
 */
import { logger } from '@/lib/instrumentation/logger';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { sendPhoto } from '@/platform/photoFile';

/** Sends a photo to its signed address, which no line of the log may carry. */
export async function uploadImageToS3(localUrl: string, imageKey: string, signedUrl: string): Promise<void> {
  const metadata = { key: imageKey };
  logger.debug('Uploading image to S3', metadata);
  try {
    const code = await sendPhoto(localUrl, signedUrl);
    // sendPhoto can resolve with a failing status, so a code such as 403 is thrown here, and the
    // catch below logs and wraps it like a network failure.
    if (code < 200 || code > 299) {
      posthogCapture('Log Picture Upload Fail');
      logger.error('Image upload failure', { metadata: { ...metadata, code }, type: 'log' });
      throw new Error(`Code: ${code}`);
    }
  } catch (error) {
    const message = (error instanceof Error ? error.message : String(error)).replaceAll(signedUrl, '');
    logger.error('[uploadImageToS3] Image upload failure', { metadata, message });
    // The cause is the shortened text, not the caught error, which could still hold the address.
    throw new Error('[uploadImage] Upload Failed', { cause: message });
  }
  posthogCapture('Log Picture Uploaded');
  logger.debug('Image successfully uploaded', { metadata, type: 'log' });
}
