import type { LogImageInfo } from '@/data/images/LogImageInfo';
import { getValidUri } from '@/lib/cameraHelpers/getValidUri';
import { resizePhoto } from '@/platform/resizePhoto';

const SIZE = { longestSide: 800, quality: 0.72 };

/** A photo as the backend's AI wants it: a JPEG small enough to travel within a question. */
export async function getBase64ImageFromImageInfo({ filename, uri }: LogImageInfo): Promise<string> {
  const { base64 } = await resizePhoto(await getValidUri(uri, filename), SIZE, true);
  if (!base64) throw new Error('The photo could not be read');
  return base64;
}
