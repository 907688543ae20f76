import { openKeyValueStore } from '@/platform/keyValueStore';

/** The main key-value store. Its hooks and listeners follow a key live. */
export const storage = openKeyValueStore('tidera');
