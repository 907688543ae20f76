import { Directory, File, Paths } from 'expo-file-system';

const getFolder = () => new Directory(Paths.document, 'log-photos');
const isFile = (entry: Directory | File): entry is File => entry instanceof File;

/** Copies a photo to where it stays. The camera's own files go when the phone runs short of room. */
export async function keepPhoto(uri: string): Promise<string> {
  const folder = getFolder();
  folder.create({ idempotent: true, intermediates: true });
  const photo = new File(uri.startsWith('/') ? `file://${uri}` : uri);
  const kept = new File(folder, `${Date.now()}-${photo.name}`);
  await photo.copy(kept);
  return kept.uri;
}

/** Where a kept photo lies now: on an iPhone each update of the app can move its files to another path. */
export const findKeptPhoto = (uri: string): string =>
  uri.includes('/log-photos/') ? new File(getFolder(), Paths.basename(uri)).uri : uri;

/** Deletes kept photos that are not named and were not changed since that time. */
export async function dropKeptPhotos(named: readonly string[] = [], changedBefore = Infinity): Promise<void> {
  const folder = getFolder();
  if (!folder.exists) return;
  // An iPhone can write the path to one file in two ways.
  const names = named.map((uri) => Paths.basename(uri));
  for (const photo of folder.list().filter(isFile))
    if (!names.includes(photo.name) && (photo.lastModified ?? 0) < changedBefore) photo.delete();
}
