import type { LogImageInfo } from '@/data/images/LogImageInfo';
import { photoAsJpeg } from '@/platform/photoAsJpeg';

/** A photo as the backend's AI wants it: small enough to travel within a question. */
export const getBase64ImageFromImageInfo = ({ uri }: LogImageInfo): Promise<string> =>
  photoAsJpeg(uri, { longestSide: 800, quality: 0.72 });
