import type * as phone from './storeKey';

/** A browser has no place for a key that is safer than the store itself. */
export const getStoreKey: typeof phone.getStoreKey = async () => undefined;
