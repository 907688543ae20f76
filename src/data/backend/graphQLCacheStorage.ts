import { logger } from '@/lib/instrumentation/logger';
import { AppStorage } from '@/lib/storage/AppStorage';

/** The main key-value store, as the cache's persistence wants it. */
export function graphQLCacheStorage() {
  let hasFailed = false;
  return {
    /** When the phone is full the app goes on; the cache is then older at the next start. */
    setItem(key: string, text: string) {
      // Most answers repeat what is known already, and a touch would wait for the write.
      if (AppStorage.getString(key) === text) return;
      try {
        AppStorage.setString(key, text);
      } catch (error) {
        if (!hasFailed) logger.warn('[graphQLCacheStorage] The cache could not be saved', { error });
        hasFailed = true;
      }
    },
    getItem: async (key: string) => AppStorage.getString(key) ?? null,
    removeItem: (key: string) => AppStorage.removeItem(key),
  };
}
