import { useCallback } from 'react';
import { useMMKVString } from 'react-native-mmkv';

import { storage } from '@/lib/storage/storage';

type Update = string | ((current: string | undefined) => string | undefined) | undefined;

/** A text of the device's settings. Every component that reads the key follows it; nothing as a new value removes it. */
export function usePersistedString<Default extends string | null = null>(
  key: string,
  defaultValue?: Default,
): [value: string | Default, set: (next?: Update) => void] {
  const [stored, store] = useMMKVString(`@persistedState:${key}`, storage);
  const set = useCallback((next?: Update) => store(next), [store]);
  return [stored ?? defaultValue ?? (null as Default), set];
}
