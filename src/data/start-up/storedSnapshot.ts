import { type ActorRefFrom, createActor, type Snapshot } from 'xstate';

import { AppStorage } from '@/lib/storage/AppStorage';
import { openKeyValueStore } from '@/platform/keyValueStore';

import { StartupMachine } from './StartupMachine';

const KEY = 'start-up-machine-state';
/** Where earlier versions of the app kept it. */
const LEGACY_STORE = 'mmkv.default';

function readText(): string | undefined {
  const text = AppStorage.getString(KEY);
  if (text) return text;
  const legacy = openKeyValueStore(LEGACY_STORE);
  const legacyText = legacy.getString(KEY);
  if (legacyText) AppStorage.setString(KEY, legacyText);
  legacy.remove(KEY);
  return legacyText;
}

/** Nothing when there is none, or when the machine can no longer make anything of it. */
export function readSnapshot(): Snapshot<unknown> | undefined {
  try {
    const snapshot = JSON.parse(readText() ?? 'null') ?? undefined;
    const isUsable = createActor(StartupMachine, { snapshot }).getSnapshot().status === 'active';
    return isUsable ? snapshot : undefined;
  } catch {
    return undefined;
  }
}

export function storeSnapshot(actor: ActorRefFrom<typeof StartupMachine>): void {
  const state = actor.getSnapshot();
  // A running sign-in holds the member's password, so of the signed-out screens only the page is kept.
  const isOnLogInPage = state.matches({ Authorizing: 'LogInPage' });
  const snapshot = state.matches('Authorizing')
    ? StartupMachine.getPersistedSnapshot(
        StartupMachine.resolveState({
          value: { Authorizing: isOnLogInPage ? 'LogInPage' : 'Welcome' },
          context: {},
        }),
      )
    : actor.getPersistedSnapshot();
  AppStorage.setString(KEY, JSON.stringify(snapshot));
}
