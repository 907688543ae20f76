import { replaceEqualDeep } from '@tanstack/react-query';
import { useCallback, useEffect, useRef } from 'react';

import { cacheClient } from '@/data/backend/cacheClient';
import { unlessRefused } from '@/data/backend/unlessRefused';

import { SetUserValue } from './graphql/SetUserValue';
import { useMe } from './useMe';
import { emitUserValueRefused } from './userValueRefusedEvent';
import { clearUserValueKeys, setLocalUserValue, useUserValueStore } from './userValueStore';

interface Options {
  showToastOnRemoteError?: boolean;
  /** Goes back to what the backend has when it refuses the new value. */
  resetLocalOnRemoteError?: boolean;
}

/** For a setting on which something outside this phone depends: nothing looks saved that is not. */
export const TELL_WHEN_REFUSED: Options = { showToastOnRemoteError: true, resetLocalOnRemoteError: true };

type Next<T> = T | ((current: T) => T);

const isUpdate = <T>(next: Next<T>): next is (current: T) => T => typeof next === 'function';

const running = new Map<string, Promise<unknown>>();

const getOwner = () => useUserValueStore.getState().owner;

/** One write of a key waits for the one before, so that the backend ends with the newest value. */
function send(key: string, value: unknown): Promise<unknown> {
  const owner = getOwner();
  const variables = { input: { key, value } };
  const write = async () => {
    // The member may have signed out meanwhile.
    if (owner === getOwner()) await unlessRefused(cacheClient.mutate({ mutation: SetUserValue, variables }));
  };
  const sent = (running.get(key) ?? Promise.resolve()).then(write, write);
  running.set(key, sent);
  return sent;
}

/**
 * A setting that follows the member from phone to phone. A new value shows everywhere at once, before the backend has
 * it. The identical object comes back until its content changes.
 */
export function useUserValue<T>(
  key: string,
  fallback: T,
  { showToastOnRemoteError = false, resetLocalOnRemoteError = false }: Options = {},
): readonly [value: T, setValue: (next: Next<T>) => void] {
  const { me, refetchMe } = useMe();
  const local = useUserValueStore(({ values }) => values[key]);
  const heldFallback = useRef(fallback);
  heldFallback.current = replaceEqualDeep(heldFallback.current, fallback);

  const userValues: Readonly<Record<string, unknown>> = Object(me?.userValues);
  // What is stored under a key has the form that the app itself gave it.
  const remote = (userValues[key] ?? heldFallback.current) as T;
  const newestRemote = useRef(remote);
  useEffect(() => {
    newestRemote.current = remote;
  });

  const setValue = useCallback(
    (next: Next<T>) => {
      const current = (useUserValueStore.getState().values[key] ?? newestRemote.current) as T;
      const value = isUpdate(next) ? next(current) : next;
      setLocalUserValue(key, value);
      const owner = getOwner();
      send(key, value).then(refetchMe, (error: unknown) => {
        if (owner !== getOwner()) return;
        if (showToastOnRemoteError) emitUserValueRefused(error instanceof Error ? error.message : '');
        const isNewest = useUserValueStore.getState().values[key] === value;
        if (resetLocalOnRemoteError && isNewest) clearUserValueKeys([key]);
      });
    },
    [key, refetchMe, resetLocalOnRemoteError, showToastOnRemoteError],
  );
  return [(local ?? remote) as T, setValue];
}
