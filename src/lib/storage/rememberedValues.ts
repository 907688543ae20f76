import { storage } from './storage';

/*
 * Each maker gives the reader and the writer of one small value that stays on this phone until the sign-out. Call it
 * beside the value's subject. Views that follow a value take a hook of lib/persisted-state.
 */

export const rememberedText = (key: string) =>
  [() => storage.getString(key), (value: string) => storage.set(key, value)] as const;

export const rememberedBoolean = (key: string) =>
  [() => storage.getBoolean(key), (value: boolean) => storage.set(key, value)] as const;

/** Null when the value was never stored or cannot be read. */
export function rememberedJson<T>(key: string) {
  const read = (): T | null => {
    try {
      return JSON.parse(storage.getString(key) ?? 'null') as T | null;
    } catch {
      return null;
    }
  };
  return [read, (value: T | null) => storage.set(key, JSON.stringify(value))] as const;
}

/** The same for callers that wait for it. */
export function rememberedJsonAsync<T>(key: string) {
  const [read, write] = rememberedJson<T>(key);
  return [async () => read(), async (value: T | null) => write(value)] as const;
}
