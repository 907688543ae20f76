import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

interface Limits {
  /** The longest side in pixels. A smaller photo keeps its size. */
  longestSide: number;
  /** From 0 to 1. */
  quality: number;
}

/** A photo as base64 text of a JPEG. */
export async function photoAsJpeg(uri: string, { longestSide, quality }: Limits): Promise<string> {
  const context = ImageManipulator.manipulate(uri);
  const photo = await context.renderAsync();
  const scale = Math.min(1, longestSide / Math.max(photo.width, photo.height));
  if (scale < 1) context.resize({ width: Math.round(photo.width * scale) });
  const resized = await context.renderAsync();
  const { base64 } = await resized.saveAsync({ base64: true, compress: quality, format: SaveFormat.JPEG });
  // A full photo takes tens of megabytes.
  for (const held of [context, photo, resized]) held.release();
  if (!base64) throw new Error('The photo could not be read');
  return base64;
}
