import { Directory, File, Paths } from 'expo-file-system';
import { Image } from 'expo-image';

const getFolder = () => new Directory(Paths.document, 'shared');

/** These stay open while the app runs. The first keeps nothing of a signed-in page, the second is emptied below. */
const IN_USE = ['WebView', 'image_manager_disk_cache'];

/** Keeps a text among the app's documents, where another program can read it, and gives its address. */
export function keepSharedText(name: string, text: string): string {
  const folder = getFolder();
  folder.create({ idempotent: true, intermediates: true });
  const file = new File(folder, name);
  file.write(text);
  return file.uri;
}

/** Deletes what a member has shared, and every picture that was loaded, taken or made smaller for them. */
export async function dropMemberFiles(): Promise<void> {
  const folder = getFolder();
  if (folder.exists) folder.delete();
  for (const entry of Paths.cache.list()) if (!IN_USE.includes(entry.name)) entry.delete();
  await Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()]);
}
