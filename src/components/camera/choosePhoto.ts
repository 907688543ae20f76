import type { LogImageInfo } from '@/data/images/LogImageInfo';
import { openImagePicker } from '@/lib/cameraHelpers/openImagePicker';
import { logger } from '@/lib/instrumentation/logger';
import { messageForMember } from '@/lib/network/messageForMember';

interface Texts {
  /** Stand in the log. */
  noPhoto: string;
  failure: string;
  /** Tells the member what to do when there is no photo that can be used. */
  advice: string;
}

/** Lets the member choose a photo of the phone. There is neither photo nor problem when the member cancels. */
export async function choosePhoto(texts: Texts): Promise<{ imageInfo?: LogImageInfo; problem?: string }> {
  try {
    const photo = await openImagePicker();
    if (photo === 'cancelled') return {};
    const { filename, timestamp = Date.now(), uri } = photo ?? {};
    if (uri && filename) return { imageInfo: { uri, filename, timestamp } };
    logger.error(texts.noPhoto, { photoNull: !photo, hasUri: !!uri, hasFilename: !!filename });
    return { problem: texts.advice };
  } catch (error) {
    const problem = error instanceof Error ? error.message : 'Unknown error';
    logger.error(texts.failure, { message: problem });
    return { problem: messageForMember(error) ?? 'Unknown error' };
  }
}
