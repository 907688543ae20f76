/*
 * Keeps a text on the phone. An empty text is a stored value; null removes it.
 */
import { AppStorage } from '@/lib/storage/AppStorage';

import { type PersistedState, usePersistedValue } from './usePersistedValue';

const TEXT = { read: AppStorage.getString, decode: String, encode: String };

/**
 * With a text as fallback the value cannot be null, so callers need no check.
 */
export function usePersistedString(key: string, fallback: string): PersistedState<string>;
export function usePersistedString(key: string, fallback?: string | null): PersistedState<string | null>;
export function usePersistedString(key: string, fallback: string | null = null) {
  return usePersistedValue(key, fallback, TEXT);
}
