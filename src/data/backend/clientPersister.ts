import type { PersistedClient, Persister } from '@tanstack/react-query-persist-client';

import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { openKeyValueStore } from '@/platform/keyValueStore';

import { isAboutPastDays } from './isAboutPastDays';

const KEY = 'reactQueryClientPersister';
const SAVE_AFTER_MS = 1000;

const store = openKeyValueStore('reactQuery');

const withMessage = (_key: string, value: unknown) =>
  value instanceof Error ? { name: value.name, message: value.message } : value;

/** A running query carries its promise, which no text can hold: what came back would end the whole restore. */
function toText({ clientState, ...client }: PersistedClient): string {
  const queries = clientState.queries.map((query) => ({ ...query, promise: undefined }));
  return JSON.stringify({ ...client, clientState: { ...clientState, queries } }, withMessage);
}

/** It is shown, and read again: when the app was closed right after a save, it is from before that save. */
function fromText(text: string): PersistedClient {
  const { clientState, ...client }: PersistedClient = JSON.parse(text);
  const queries = clientState.queries.filter(({ queryHash }) => !isAboutPastDays(queryHash));
  for (const { state } of queries) state.isInvalidated = true;
  return { ...client, clientState: { ...clientState, queries } };
}

let newest: PersistedClient | undefined;
let kept: PersistedClient | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

/** Most answers repeat what is known already. The cache then goes on with the same objects. */
function isKept({ clientState: { mutations, queries } }: PersistedClient): boolean {
  const old = kept?.clientState.queries;
  return (
    mutations.length === 0 &&
    queries.length === old?.length &&
    queries.every(({ queryHash, state: { data, error, status } }, index) => {
      const before = old[index];
      return (
        before?.queryHash === queryHash &&
        before.state.data === data &&
        before.state.error === error &&
        before.state.status === status
      );
    })
  );
}

/** To write the whole cache takes so long that a touch would wait for it. */
function save() {
  timer = undefined;
  try {
    if (!newest || isKept(newest)) return;
    store.set(KEY, toText(newest));
    kept = newest;
  } catch (error) {
    sendErrorReport(error, 'clientPersister');
  }
}

/** Keeps the query cache on the phone. Changes are written together, and none after the cache was removed. */
export const clientPersister: Persister = {
  persistClient(client) {
    newest = client;
    timer ??= setTimeout(save, SAVE_AFTER_MS);
  },
  restoreClient() {
    const text = store.getString(KEY);
    return text ? fromText(text) : undefined;
  },
  removeClient() {
    clearTimeout(timer);
    timer = undefined;
    newest = undefined;
    kept = undefined;
    store.remove(KEY);
  },
};
