/*
 * Opens the plain in-memory store behind a promise; each call starts empty, even for an id used
 * before.
 */
import { openKeyValueStore } from './keyValueStore';

export const openEncryptedStore = async (id: string) => openKeyValueStore(id);
