import { asyncStorage } from '@/platform/asyncStorage';

import { markSignOut, watchSignOut } from './watchSignOut';

const PREFIX = '@Storage:';

const memory = new Map<string, string>();
let synced: Promise<void> | undefined;

async function readAll() {
  const keys = (await asyncStorage.getAllKeys()).filter((key) => key.startsWith(PREFIX));
  for (const [key, value] of await asyncStorage.multiGet(keys))
    if (value !== null) memory.set(key.slice(PREFIX.length), value);
}

/** What the sign-in library keeps. The library reads at once, so the stored values are first brought into memory. */
export const Storage = {
  setItem(key: string, value: string) {
    memory.set(key, value);
    void asyncStorage.setItem(PREFIX + key, value);
    return value;
  },
  getItem: (key: string) => memory.get(key) ?? null,
  removeItem(key: string) {
    memory.delete(key);
    void asyncStorage.removeItem(PREFIX + key);
    return true;
  },
  clear: () => memory.clear(),
  sync: () => (synced ??= readAll()),
  /** Forgets everything; a refresh that is still under way can then store no new tokens. */
  async forget() {
    markSignOut();
    const keys = [...memory.keys()].map((key) => PREFIX + key);
    memory.clear();
    await asyncStorage.multiRemove(keys);
  },
  /** The same store for one sign-in. After the sign-out nothing changes through it any more. */
  forThisSignIn() {
    const isStillSignedIn = watchSignOut();
    return {
      ...Storage,
      setItem: (key: string, value: string) => (isStillSignedIn() ? Storage.setItem(key, value) : value),
      removeItem: (key: string) => isStillSignedIn() && Storage.removeItem(key),
    };
  },
};
