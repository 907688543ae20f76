import { asyncStorage } from '@/platform/asyncStorage';

const PREFIX = '@Storage:';

/** What the sign-in library keeps. It reads at once, so the stored values are brought into memory first. */
const memory = new Map<string, string>();

export const authStorage = {
  setItem(key: string, value: string) {
    memory.set(key, value);
    void asyncStorage.setItem(PREFIX + key, value);
    return value;
  },
  getItem: (key: string) => memory.get(key) ?? null,
  removeItem(key: string) {
    memory.delete(key);
    void asyncStorage.removeItem(PREFIX + key);
  },
  clear() {
    const keys = [...memory.keys()].map((key) => PREFIX + key);
    memory.clear();
    void asyncStorage.multiRemove(keys);
  },
  async sync() {
    const keys = (await asyncStorage.getAllKeys()).filter((key) => key.startsWith(PREFIX));
    for (const [key, value] of await asyncStorage.multiGet(keys))
      if (value !== null) memory.set(key.slice(PREFIX.length), value);
  },
};
