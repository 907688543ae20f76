import { resizePhoto } from '@/platform/resizePhoto';

const SIZE = { longestSide: 1024, quality: 0.72 };

/** An iPhone names a photo of its library by a reference, of which only a copy can be read as a file. */
export async function getValidUri(uri: string, filename?: string | null): Promise<string> {
  if (!uri.startsWith('ph') || !filename) return uri;
  return (await resizePhoto(uri, SIZE)).uri;
}
