import { createMMKV, type MMKV } from 'react-native-mmkv';

export type KeyValueStore = MMKV;

/** Opens the store of that name; all its calls answer at once. */
export const openKeyValueStore = (id: string): KeyValueStore => createMMKV({ id });
