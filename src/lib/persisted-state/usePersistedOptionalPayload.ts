import { AppStorage } from '@/lib/storage/AppStorage';

import { type PersistedState, usePersistedValue } from './usePersistedValue';

/** What no longer can be read counts as nothing stored. */
function parse<T>(stored: unknown): T | undefined {
  try {
    return JSON.parse(String(stored)) as T;
  } catch {
    return undefined;
  }
}

/** A record, kept as JSON. Pass a default that stays the same object. */
export const usePersistedOptionalPayload = <T extends object>(
  key: string,
  fallback: T | null = null,
): PersistedState<T | null> =>
  usePersistedValue(key, fallback, { read: AppStorage.getString, decode: parse<T>, encode: JSON.stringify });
