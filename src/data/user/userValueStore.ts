import { createMemberStore } from '@/lib/memberStore';

interface UserValueState {
  /** What was set on this phone since the app started, by key. */
  values: Readonly<Record<string, unknown>>;
}

export const useUserValueStore = createMemberStore<UserValueState>('userValues', () => ({
  values: {},
}));

/** Setting nothing removes the key. */
export const setLocalUserValue = (key: string, value: unknown): void =>
  useUserValueStore.setState(({ values: { [key]: _old, ...others } }) => ({
    values: value === undefined ? others : { ...others, [key]: value },
  }));

/** Lets the values that the backend has show again. */
export const clearUserValueKeys = (keys: readonly string[]): void =>
  keys.forEach((key) => setLocalUserValue(key, undefined));
