/*
 * Keeps a number on the phone; without a fallback, nothing stored reads as null.
 */
import { storage } from '@/lib/storage/storage';

import { type PersistedState, usePersistedValue } from './usePersistedValue';

/**
 * Made once, since new functions at each render would renew the setter, too.
 */
const NUMBER = { read: (key: string) => storage.getNumber(key), decode: Number, encode: Number };

export function usePersistedNumber(key: string, fallback: number): PersistedState<number>;
export function usePersistedNumber(key: string, fallback?: number | null): PersistedState<number | null>;
export function usePersistedNumber(key: string, fallback: number | null = null) {
  return usePersistedValue(key, fallback, NUMBER);
}
