import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

interface PhotoSize {
  /** The longest side, in pixels; a smaller photo keeps its size. */
  longestSide: number;
  /** Of the JPEG, from 0 to 1. */
  quality: number;
}

/** Copies a photo as a smaller JPEG, on request with its content. The phone's photo library may be the source. */
export async function resizePhoto(uri: string, size: PhotoSize, withContent = false) {
  const photo = ImageManipulator.manipulate(uri);
  const { height, width } = await photo.renderAsync();
  if (Math.max(height, width) > size.longestSide)
    photo.resize(width >= height ? { width: size.longestSide } : { height: size.longestSide });
  const resized = await photo.renderAsync();
  return resized.saveAsync({ base64: withContent, compress: size.quality, format: SaveFormat.JPEG });
}
