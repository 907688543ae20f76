import { hashKey, notifyManager, replaceEqualDeep } from '@tanstack/react-query';
import { useCallback, useEffect, useRef } from 'react';

import { cacheClient } from '@/data/backend/cacheClient';
import { mayHaveWorked } from '@/data/backend/mayHaveWorked';
import { queryClient } from '@/data/backend/queryClient';
import { unlessRefused } from '@/data/backend/unlessRefused';
import { writeOrFind } from '@/data/backend/writeOrFind';
import type { GetMeQuery } from '@/data/gql/graphql';
import { watchSignOut } from '@/lib/auth/watchSignOut';
import { inTurn } from '@/lib/inTurn';
import { createMemberMap } from '@/lib/memberStore';
import { isConnectedToInternet } from '@/lib/network/isConnectedToInternet';
import { messageForMember } from '@/lib/network/messageForMember';
import { withTimeout } from '@/lib/promiseHelper';

import { getMe, type Me, ME_QUERY_KEY } from './getMe';
import { getMeFromCache } from './getMeFromCache';
import { SetUserValue } from './graphql/SetUserValue';
import { useMe } from './useMe';
import { emitUserValueRefused } from './userValueRefusedEvent';
import { clearUserValueKeys, setLocalUserValue, useUserValueStore } from './userValueStore';

interface Options<T = never> {
  /** The backend has it, perhaps only after its screen has gone. Hand over a stable function. */
  onStored?: (value: T) => void;
  showToastOnRemoteError?: boolean;
  /** Goes back to what the backend has when it refuses the new value. */
  resetLocalOnRemoteError?: boolean;
}

/** For a setting on which something outside this phone depends: nothing looks saved that is not. */
export const TELL_WHEN_REFUSED = { showToastOnRemoteError: true, resetLocalOnRemoteError: true };

type Next<T> = T | ((current: T) => T);

const isUpdate = <T>(next: Next<T>): next is (current: T) => T => typeof next === 'function';

/** What is stored under a key has the form that the app itself gave it. */
const valueOf = <T>(me: Me | null, key: string, fallback: T): T =>
  (Object(me?.userValues) as Readonly<Record<string, T | null | undefined>>)[key] ?? fallback;

const turnOf = (key: string) => `user value ${key}`;

const isStored = (me: Me | null, key: string, value: unknown): boolean =>
  hashKey([valueOf<unknown>(me, key, null)]) === hashKey([value]);

interface Unsent {
  value: unknown;
  /** Its write has ended without an answer. */
  isLost: boolean;
}
/** What the backend has neither taken nor refused, by key. */
const unsent = createMemberMap<string, Unsent>('unsentUserValues');

/** One write of a key waits for the one before, so that the backend ends with the newest value. */
function send(key: string, value: unknown): Promise<void> {
  const own: Unsent = { value, isLost: false };
  unsent.set(key, own);
  const settle = () => {
    if (unsent.get(key) === own) unsent.delete(key);
  };
  const write = () =>
    unlessRefused(cacheClient.mutate({ mutation: SetUserValue, variables: { input: { key, value } } }));
  return inTurn(turnOf(key), async () => {
    try {
      await writeOrFind(write, async () => isStored((await getMe()).me, key, value));
      settle();
    } catch (error) {
      if (mayHaveWorked(error)) own.isLost = true;
      else settle();
      throw error;
    }
  });
}

const LONGEST_WAIT_MS = 10_000;

async function sendAgain(open: [key: string, unsent: Unsent][]): Promise<void> {
  await Promise.allSettled(open.map(([key]) => inTurn(turnOf(key), () => Promise.resolve())));
  // Also what was refused meanwhile: behind the page of the sign-out nobody is told of it.
  await Promise.allSettled(open.map(([key, { value }]) => send(key, value)));
}

/** Gives the settings that are on their way some seconds, and tells whether the backend has all. */
export async function sendUnsentUserValues(): Promise<boolean> {
  const open = [...unsent];
  if (open.length && (await isConnectedToInternet()))
    await withTimeout(sendAgain(open), LONGEST_WAIT_MS, 'No answer').catch(() => {});
  const isAllSent = unsent.size === 0;
  // The member may stay, and what has gone back on her screen is not to be sent later.
  for (const [key, { value }] of open)
    if (useUserValueStore.getState().values[key] !== value) unsent.delete(key);
  return isAllSent;
}

/** Shows what the backend has, once it has all that was set here. Until then, and without an answer, that stays. */
export async function refreshUserValue(key: string): Promise<void> {
  const valueHere = () => useUserValueStore.getState().values[key];
  const before = valueHere();
  try {
    await inTurn(turnOf(key), () => Promise.resolve());
    await queryClient.invalidateQueries({ queryKey: ME_QUERY_KEY }, { throwOnError: true });
  } catch {
    return;
  }
  if (valueHere() === before) clearUserValueKeys([key]);
}

/** What the backend has as well need not be kept here, where it would hide what another phone changes later. */
function letGoOfStored(key: string, value: unknown): void {
  const me = queryClient.getQueryData<GetMeQuery>(ME_QUERY_KEY)?.me ?? null;
  if (isStored(me, key, value) && useUserValueStore.getState().values[key] === value)
    clearUserValueKeys([key]);
}

/** A later reading can show that a lost write has worked. Sent again, it would undo what another phone changes later. */
queryClient.getQueryCache().subscribe((event) => {
  if (event.type !== 'updated' || event.action.type !== 'success' || event.action.manual) return;
  if (event.query.queryKey[0] !== ME_QUERY_KEY[0]) return;
  const { me }: GetMeQuery = event.query.state.data;
  for (const [key, { value, isLost }] of unsent) {
    if (!isLost || !isStored(me, key, value)) continue;
    unsent.delete(key);
    // Views get the reading first, so that none shows the value from before for a moment.
    notifyManager.schedule(() => letGoOfStored(key, value));
  }
});

/**
 * A setting that follows the member from phone to phone. A new value shows everywhere at once, before the backend has
 * it. The identical object comes back until its content changes.
 */
export function useUserValue<T>(
  key: string,
  fallback: T,
  { onStored, showToastOnRemoteError = false, resetLocalOnRemoteError = false }: Options<T> = {},
): readonly [value: T, setValue: (next: Next<T>) => void] {
  const { me, refetchMe } = useMe();
  const local = useUserValueStore(({ values }) => values[key]);
  const remote = valueOf(me, key, fallback);
  const held = useRef(remote);
  held.current = replaceEqualDeep(held.current, (local ?? remote) as T);

  const newest = useRef({ fallback, isKnown: Boolean(me), remote });
  useEffect(() => {
    newest.current = { fallback, isKnown: Boolean(me), remote };
  });

  const setValue = useCallback(
    (next: Next<T>) => {
      const isStillSignedIn = watchSignOut();
      const refuse = (error: unknown, value?: T) => {
        if (!isStillSignedIn()) return;
        if (showToastOnRemoteError) emitUserValueRefused(messageForMember(error));
        const isNewest = useUserValueStore.getState().values[key] === value;
        if (!resetLocalOnRemoteError || !isNewest) return;
        clearUserValueKeys([key]);
        unsent.delete(key); // the member was told that it failed
      };
      const write = (value: T) => {
        setLocalUserValue(key, value);
        void send(key, value)
          .then(
            () => isStillSignedIn() && onStored?.(value),
            (error: unknown) => refuse(error, value),
          )
          .then(refetchMe) // also after a failure: it may have been saved all the same
          .then(() => isStillSignedIn() && letGoOfStored(key, value));
      };
      if (!isUpdate(next)) return write(next);
      const change = (stored: T) => write(next((useUserValueStore.getState().values[key] ?? stored) as T));
      if (newest.current.isKnown) return change(newest.current.remote);
      // A change of one part must not write the fallback over the others.
      getMeFromCache().then((answer) => {
        if (isStillSignedIn()) change(valueOf(answer.me, key, newest.current.fallback));
      }, refuse);
    },
    [key, onStored, refetchMe, resetLocalOnRemoteError, showToastOnRemoteError],
  );
  return [held.current, setValue];
}
