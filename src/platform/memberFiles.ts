import { requireNativeModule } from 'expo';
import { Directory, File, Paths } from 'expo-file-system';
import { Image } from 'expo-image';
import { Platform } from 'react-native';

const getFolder = () => new Directory(Paths.document, 'shared');

/** These stay open while the app runs. Both are emptied in a way of their own below. */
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

/** Deletes what pages of the web, such as the support chat, have stored for the member. */
export async function dropWebData(): Promise<void> {
  if (Platform.OS === 'android') await requireNativeModule<{ clear(): Promise<void> }>('WebData').clear();
}
