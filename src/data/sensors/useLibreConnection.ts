/*
 * Holds the progress of linking a sensor account in memory and on disk. The setters all pass
 * through one helper that writes the merged state and updates the store. Loading the module starts
 * a restore from disk; until isRestored turns true, readers may see the starting values rather
 * than the remembered ones.
 */
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { createMemberStore } from '@/lib/memberStore';

import {
  deleteSkipLibreSetup,
  getLibreConnection,
  getSkipLibreSetup,
  type LibreConnectionState,
  setLibreConnection,
} from './rememberedLibreConnection';

interface LibreConnectionStore extends LibreConnectionState {
  setStartedLibreConnection(started: boolean): void;
  setSkipLibreConnection(skipped: boolean): void;
  setLibreSensorAlreadyConnected(hasData: boolean): void;
  setLibreSensorNotAlreadyConnected(): void;
  setIsLoggedInAndAfterSignIn(): void;
  setSkippedConnectLibreLinkAccount(): void;
  setLibreLinkAccountConnectionCompleted(): void;
  setDexcomConnectionCompleted(): void;
  setIsConnected(connected: boolean): void;
  setHasData(hasData: boolean): void;
  setConnectionRetries(connectionRetries: number): void;
  setStartedTime(startedTime: number): void;
}

const NOTHING_DONE: LibreConnectionState = {
  started: false,
  skipped: false,
  connected: false,
  hasData: false,
  connectionRetries: 0,
  startedTime: 0,
  isRestored: false,
};

/** How far the member has come with linking a Libre account. It is kept over a restart. */
export const useLibreConnection = createMemberStore<LibreConnectionStore>('libreConnection', (set, get) => {
  // Setters name only the fields they alter. The rest is taken from get() for the disk, with the
  // new fields last so that they win. The write isn't awaited, so the store changes at once.
  const change = (fields: Partial<LibreConnectionState>) => {
    void setLibreConnection({ ...get(), ...fields });
    set(fields);
  };
  return {
    ...NOTHING_DONE,
    setStartedLibreConnection: (started) => change({ started }),
    setSkipLibreConnection: (skipped) => change({ skipped }),
    // Sets skipped as well, which useCheckLibreConnection watches; connected turning true in the
    // same step keeps it from asking again.
    setLibreSensorAlreadyConnected: (hasData) =>
      change({ started: true, skipped: true, connected: true, hasData }),
    setLibreSensorNotAlreadyConnected: () => change({ connected: false, hasData: false }),
    // Leaves started, skipped and startedTime alone, so only the outcome is forgotten and not how
    // far the member had come.
    setIsLoggedInAndAfterSignIn: () => change({ connectionRetries: 0, connected: false, hasData: false }),
    setSkippedConnectLibreLinkAccount: () => change({ started: false, skipped: true, connected: false }),
    // Completing the account step isn't yet a connection: connected goes to false, and the retries
    // and the start time begin afresh.
    setLibreLinkAccountConnectionCompleted: () =>
      change({
        started: true,
        skipped: true,
        connected: false,
        connectionRetries: 0,
        startedTime: Date.now(),
      }),
    setDexcomConnectionCompleted: () => change({ started: true, skipped: true, connected: true }),
    setIsConnected: (connected) => change({ connected }),
    setHasData: (hasData) => change({ hasData }),
    setConnectionRetries: (connectionRetries) => change({ connectionRetries }),
    setStartedTime: (startedTime) => change({ startedTime }),
  };
});

export async function restoreLibreConnectionFromDisk(): Promise<void> {
  const [stored, skipped] = await Promise.all([getLibreConnection(), getSkipLibreSetup()]);
  // Null means that the old flag was never stored, and then nothing is laid over the stored state.
  // True marks every step as done, while false only sets skipped to false.
  const known = skipped ? { skipped, started: true, connected: true, hasData: true } : { skipped: false };
  deleteSkipLibreSetup();
  useLibreConnection.setState({
    ...(stored ?? NOTHING_DONE),
    ...(skipped !== null && known),
    isRestored: true,
  });
}
restoreLibreConnectionFromDisk().catch((error: unknown) => sendErrorReport(error, 'useLibreConnection'));
