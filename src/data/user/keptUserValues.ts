import { mayHaveWorked } from '@/data/backend/mayHaveWorked';
import { watchSignOut } from '@/lib/auth/watchSignOut';
import { logger } from '@/lib/instrumentation/logger';
import { inTurn } from '@/lib/inTurn';
import { delay } from '@/lib/promiseHelper';
import { rememberedJson } from '@/lib/storage/rememberedValues';

import { setRemoteValue } from './setRemoteValue';
import { setLocalUserValue } from './userValueStore';

const SHORTEST_PAUSE_MS = 500;
const LONGEST_PAUSE_MS = 60_000;

type Values = Readonly<Record<string, unknown>>;

const [read, writeKept] = rememberedJson<Values>('keptUserValues');
/** Those that the backend may not have yet. */
export const readKeptUserValues = (): Values => read() ?? {};

async function sendUntilStored(key: string): Promise<void> {
  const isStillSignedIn = watchSignOut();
  for (
    let pause = SHORTEST_PAUSE_MS;
    key in readKeptUserValues();
    pause = Math.min(pause * 2, LONGEST_PAUSE_MS)
  ) {
    try {
      await setRemoteValue(key, readKeptUserValues()[key]);
      if (!isStillSignedIn()) return; // the next member may have one of the same name
      const { [key]: _, ...others } = readKeptUserValues();
      return writeKept(others);
    } catch (error) {
      logger.info(`[keptUserValues] ${key} could not be stored yet`, { error });
      if (!mayHaveWorked(error)) return; // the backend would refuse it again; the next start tries once more
      await delay(pause);
      if (!isStillSignedIn()) return;
    }
  }
}

function show(key: string, value: unknown): void {
  setLocalUserValue(key, value);
  inTurn(`kept user value ${key}`, () => sendUntilStored(key)).catch(() => {}); // the member has signed out
}

/**
 * Stores a value that the member sets once and never again, so that nobody would notice its loss. It is sent until the
 * backend has it, also after a restart. One that is refused waits for the next start.
 */
export function keepUserValue(key: string, value: unknown): void {
  writeKept({ ...readKeptUserValues(), [key]: value });
  show(key, value);
}

/** Goes on after a restart. */
export const sendKeptUserValues = (): void =>
  Object.entries(readKeptUserValues()).forEach(([key, value]) => show(key, value));
