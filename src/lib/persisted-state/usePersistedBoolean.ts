/*
 * Keeps a boolean on the phone. Setting `false` stores it; setting nothing brings the fallback
 * back.
 */
import { AppStorage } from '@/lib/storage/AppStorage';

import { type PersistedState, usePersistedValue } from './usePersistedValue';

const BOOLEAN = { read: AppStorage.getBool, decode: Boolean, encode: Boolean };

export const usePersistedBoolean = (key: string, fallback = false): PersistedState<boolean> =>
  usePersistedValue(key, fallback, BOOLEAN);
