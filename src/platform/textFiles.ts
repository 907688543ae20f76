import { Directory, File, Paths } from 'expo-file-system';

const isFile = (entry: Directory | File): entry is File => entry instanceof File;

/** The files of a folder of the app's own documents, by their names. Without the folder there are none. */
export async function readTextFiles(folder: string): Promise<{ [name: string]: string }> {
  const place = new Directory(Paths.document, folder);
  if (!place.exists) return {};
  const files = place.list().filter(isFile);
  return Object.fromEntries(await Promise.all(files.map(async (file) => [file.name, await file.text()])));
}

export async function writeTextFile(folder: string, name: string, text: string): Promise<void> {
  const place = new Directory(Paths.document, folder);
  place.create({ idempotent: true, intermediates: true });
  new File(place, name).write(text);
}
