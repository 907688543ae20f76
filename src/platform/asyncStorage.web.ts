import type * as phone from './asyncStorage';
import { openKeyValueStore } from './keyValueStore';

// The package's own form for browsers clears what all other stores keep there, too.
const store = openKeyValueStore('asyncStorage');
const read = (key: string) => store.getString(key) ?? null;

export const asyncStorage: typeof phone.asyncStorage = {
  getItem: async (key) => read(key),
  setItem: async (key, value) => store.set(key, value),
  removeItem: async (key) => void store.remove(key),
  getAllKeys: async () => store.getAllKeys(),
  multiGet: async (keys) => keys.map((key) => [key, read(key)]),
  multiRemove: async (keys) => keys.forEach((key) => store.remove(key)),
  clear: async () => store.clearAll(),
};
