import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

interface PhotoSize {
  /** The longest side, in pixels; a smaller photo keeps its size. */
  longestSide: number;
  /** Where it may be narrower than it is high. */
  maxWidth?: number;
  /** Of the JPEG, from 0 to 1. */
  quality: number;
}

/** Copies a photo as a smaller JPEG, on request with its content. The phone's photo library may be the source. */
export async function resizePhoto(uri: string, size: PhotoSize, withContent = false) {
  const drawing = ImageManipulator.manipulate(uri);
  const photo = await drawing.renderAsync();
  const { height, width } = photo;
  const widest = size.maxWidth ?? size.longestSide;
  if (width > widest || height > size.longestSide)
    drawing.resize(
      width / widest >= height / size.longestSide ? { width: widest } : { height: size.longestSide },
    );
  const resized = await drawing.renderAsync();
  const saved = await resized.saveAsync({
    base64: withContent,
    compress: size.quality,
    format: SaveFormat.JPEG,
  });
  // A whole photo takes tens of megabytes, which else wait for the garbage collector.
  for (const held of [drawing, photo, resized]) held.release();
  return saved;
}
