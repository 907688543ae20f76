import { openKeyValueStore } from './keyValueStore';
import type * as phone from './textFiles';

const openFolder = (folder: string) => openKeyValueStore(`files.${folder}`);

export const readTextFiles: typeof phone.readTextFiles = async (folder) => {
  const files = openFolder(folder);
  return Object.fromEntries(files.getAllKeys().map((name) => [name, files.getString(name) ?? '']));
};

export const writeTextFile: typeof phone.writeTextFile = async (folder, name, text) =>
  openFolder(folder).set(name, text);
