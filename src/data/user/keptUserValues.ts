import { watchSignOut } from '@/lib/auth/watchSignOut';
import { logger } from '@/lib/instrumentation/logger';
import { inTurn } from '@/lib/inTurn';
import { delay } from '@/lib/promiseHelper';
import { AppStorage } from '@/lib/storage/AppStorage';

import { setRemoteValue } from './setRemoteValue';
import { setLocalUserValue } from './userValueStore';

const STORED = 'keptUserValues';
const SHORTEST_PAUSE_MS = 500;
const LONGEST_PAUSE_MS = 60_000;

function readKept(): Readonly<Record<string, unknown>> {
  try {
    return JSON.parse(AppStorage.getString(STORED) ?? '{}');
  } catch {
    return {};
  }
}

const writeKept = (values: object) => AppStorage.setString(STORED, JSON.stringify(values));

async function sendUntilStored(key: string): Promise<void> {
  const isStillSignedIn = watchSignOut();
  for (let pause = SHORTEST_PAUSE_MS; key in readKept(); pause = Math.min(pause * 2, LONGEST_PAUSE_MS)) {
    try {
      await setRemoteValue(key, readKept()[key]);
      const { [key]: _, ...others } = readKept();
      return writeKept(others);
    } catch (error) {
      logger.info(`[keptUserValues] ${key} could not be stored yet`, { error });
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
 * backend has it, also after a restart.
 */
export function keepUserValue(key: string, value: unknown): void {
  writeKept({ ...readKept(), [key]: value });
  show(key, value);
}

/** Goes on after a restart. */
export const sendKeptUserValues = (): void =>
  Object.entries(readKept()).forEach(([key, value]) => show(key, value));
