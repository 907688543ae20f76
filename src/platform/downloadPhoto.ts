import { File, Paths } from 'expo-file-system';

import { savePhoto } from './photoLibrary';

/** Puts a photo into the phone's photo library, wherever it lies. */
export async function downloadPhoto(address: string): Promise<void> {
  if (!address.startsWith('http')) return savePhoto(address);
  const copy = new File(Paths.cache, `photo-${Date.now()}.png`);
  await File.downloadFileAsync(address, copy);
  await savePhoto(copy.uri);
  copy.delete();
}
