import { asyncStorage } from '@/platform/asyncStorage';
import { openEncryptedStore } from '@/platform/encryptedStore';
import type { KeyValueStore } from '@/platform/keyValueStore';

import { markSignOut, watchSignOut } from './watchSignOut';

const STORE = 'tokens';
const PREFIX = '@Storage:';

const memory = new Map<string, string>();
let store: KeyValueStore | undefined;
let synced: Promise<void> | undefined;

/** Earlier versions kept the tokens as plain text beside other values. */
async function movePlainValues(to: KeyValueStore) {
  const keys = (await asyncStorage.getAllKeys()).filter((key) => key.startsWith(PREFIX));
  if (!keys.length) return;
  for (const [key, value] of await asyncStorage.multiGet(keys)) if (value !== null) to.set(key, value);
  await asyncStorage.multiRemove(keys);
}

async function readAll() {
  const opened = await openEncryptedStore(STORE);
  await movePlainValues(opened);
  for (const key of opened.getAllKeys()) memory.set(key.replace(PREFIX, ''), opened.getString(key) ?? '');
  store = opened;
}

/** What the sign-in library keeps, encrypted on the phone. It reads at once, so all is first brought into memory. */
export const Storage = {
  setItem(key: string, value: string) {
    memory.set(key, value);
    store?.set(PREFIX + key, value);
    return value;
  },
  getItem: (key: string) => memory.get(key) ?? null,
  removeItem(key: string) {
    memory.delete(key);
    store?.remove(PREFIX + key);
    return true;
  },
  clear: () => memory.clear(),
  sync: () => (synced ??= readAll()),

  /** Forgets the member for good. A refresh that is still under way can store no new tokens. */
  async forget() {
    markSignOut();
    memory.clear();
    await Storage.sync(); // the stored values may only now come into memory
    memory.clear();
    store?.clearAll();
  },
  /** The same store for one sign-in: after the sign-out nothing changes through it any more. */
  forThisSignIn() {
    const isStillSignedIn = watchSignOut();
    return {
      ...Storage,
      setItem: (key: string, value: string) => (isStillSignedIn() ? Storage.setItem(key, value) : value),
      removeItem: (key: string) => isStillSignedIn() && Storage.removeItem(key),
    };
  },
};
