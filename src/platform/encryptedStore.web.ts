import type * as phone from './encryptedStore';
import { openKeyValueStore } from './keyValueStore';

/** A browser has no place for a key that is safer than the store itself, so the values stay plain. */
export const openEncryptedStore: typeof phone.openEncryptedStore = async (id) => openKeyValueStore(id);
