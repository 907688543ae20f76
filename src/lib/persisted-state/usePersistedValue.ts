import { useCallback, useMemo, useSyncExternalStore } from 'react';

import { storage } from '@/lib/storage/storage';

import { persistedKey } from './persistedKey';

type Stored = string | number | boolean;
type Next<T> = T | null | undefined | ((current: T) => T | null | undefined);

/** The value and its setter. Setting nothing removes what is stored. */
export type PersistedState<T> = readonly [value: T, set: (next?: Next<T>) => void];

interface Form<T> {
  read: (key: string) => Stored | undefined;
  /** Nothing for what cannot be read. */
  decode: (stored: Stored) => T | undefined;
  encode: (value: T) => Stored;
}

const isUpdate = <T>(next: Next<T>): next is (current: T) => T | null | undefined =>
  typeof next === 'function';

/** A small value that stays on this phone. Whoever shows it follows each write, also one past this hook. */
export function usePersistedValue<T>(
  name: string,
  fallback: T,
  { read, decode, encode }: Form<NonNullable<T>>,
): PersistedState<T> {
  const key = persistedKey(name);
  const subscribe = useCallback(
    (onChange: () => void) => {
      const listener = storage.addOnValueChangedListener((changed) => {
        if (changed === key) onChange();
      });
      return () => listener.remove();
    },
    [key],
  );
  const stored = useSyncExternalStore(subscribe, () => read(key));
  const value = useMemo(
    () => (stored === undefined ? fallback : (decode(stored) ?? fallback)),
    [stored, decode, fallback],
  );

  const set = useCallback(
    (next?: Next<T>) => {
      const current = read(key);
      const wanted = isUpdate(next)
        ? next(current === undefined ? fallback : (decode(current) ?? fallback))
        : next;
      if (wanted === null || wanted === undefined) storage.remove(key);
      else storage.set(key, encode(wanted));
    },
    [key, fallback, read, decode, encode],
  );
  return [value, set];
}
