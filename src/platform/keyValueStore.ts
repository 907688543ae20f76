import { createMMKV, type MMKV } from 'react-native-mmkv';

export type KeyValueStore = MMKV;

/** Opens the store of that name; all its calls answer at once. With a key of 32 signs its file is encrypted. */
export const openKeyValueStore = (id: string, encryptionKey?: string): KeyValueStore =>
  createMMKV({ id, ...(encryptionKey && { encryptionKey, encryptionType: 'AES-256' }) });
