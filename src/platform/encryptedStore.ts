import 'react-native-get-random-values';
import { getItemAsync, setItemAsync } from 'expo-secure-store';
import { createMMKV, deleteMMKV } from 'react-native-mmkv';

import type { KeyValueStore } from './keyValueStore';

const makeKey = () =>
  Array.from(crypto.getRandomValues(new Uint8Array(16)), (byte) => byte.toString(16).padStart(2, '0')).join(
    '',
  );

/** Opens a store whose file is encrypted. The phone's secure store keeps the key. */
export async function openEncryptedStore(id: string): Promise<KeyValueStore> {
  const kept = await getItemAsync(id);
  const encryptionKey = kept ?? makeKey();
  if (!kept) {
    deleteMMKV(id); // A backup brings back the file without its key.
    await setItemAsync(id, encryptionKey);
  }
  return createMMKV({ id, encryptionKey, encryptionType: 'AES-256' });
}
