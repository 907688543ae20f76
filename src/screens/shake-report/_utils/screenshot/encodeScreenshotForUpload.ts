import { resizePhoto } from '@/platform/resizePhoto';

/** Smaller and coarser, until the report can take it. */
const SCREENSHOT_ENCODING_ATTEMPTS = [
  { maxWidth: 1000, longestSide: 2200, quality: 0.7 },
  { maxWidth: 700, longestSide: 1600, quality: 0.5 },
];
const MAX_SCREENSHOT_BASE64_LENGTH = 780_000;

/** The picture as Base64 text of a JPEG. */
export async function encodeScreenshotForUpload(screenshotUri: string): Promise<string> {
  for (const attempt of SCREENSHOT_ENCODING_ATTEMPTS) {
    const { base64 } = await resizePhoto(screenshotUri, attempt, true);
    if (base64 && base64.length <= MAX_SCREENSHOT_BASE64_LENGTH) return base64;
  }
  throw new Error('Screenshot is too large to attach');
}
