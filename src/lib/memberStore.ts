import { create, createStore, type StateCreator, type StoreApi, type UseBoundStore } from 'zustand';

import { registerMemberData } from './memberData';

/** For what belongs to the phone, whoever is signed in. */
export const createPhoneStore = create;

/**
 * For what belongs to the member. Each has a store of their own: it begins anew at a sign-out, and what still runs for
 * the last member changes only theirs. So take its actions when you need them, never once for the whole run of the app.
 */
export function createMemberStore<T>(name: string, creator: StateCreator<T>): UseBoundStore<StoreApi<T>> {
  // The first state stays in memory for good, so it must not be a member's.
  const store = create<T>()(() => Object.create(null));
  const show = store.setState;
  let leave = () => {};
  const begin = () => {
    leave();
    const own = createStore(creator);
    leave = own.subscribe((state) => show(state, true));
    store.setState = own.setState;
    store.getInitialState = own.getInitialState;
    show(own.getState(), true);
  };
  begin();
  registerMemberData(name, begin);
  return store;
}

/** For what a module remembers of the member without a view that follows it. */
export function createMemberMap<K, V>(name: string): Map<K, V> {
  const map = new Map<K, V>();
  registerMemberData(name, () => map.clear());
  return map;
}
