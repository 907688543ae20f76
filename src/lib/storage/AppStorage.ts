import { storage } from './storage';

/** What the app keeps on the phone outside the local database and the caches. Every call is done when it returns. */
export const AppStorage = {
  setString: (key: string, value: string): void => storage.set(key, value),
  getString: (key: string): string | undefined => storage.getString(key),
  setBool: (key: string, value: boolean): void => storage.set(key, value),
  getBool: (key: string): boolean | undefined => storage.getBoolean(key),
  hasKey: (key: string): boolean => storage.contains(key),
  removeItem: (key: string): void => void storage.remove(key),
  /** One by one, so that whoever shows a value sees it go. */
  clearDb: (): void => storage.getAllKeys().forEach((key) => storage.remove(key)),
};
