import { syncAllDatasets, type SyncDatabaseResult } from '@/data/sync-starts/syncAllDatasets';
import { forgetPullsOfFastClock } from '@/data/syncControl/forgetPullsOfFastClock';
import { getDatabaseIsSyncing } from '@/data/syncControl/getSyncControlFlag';
import {
  setDatabaseIsSyncing,
  setDisplayLoaderIndicatorWhileSyncing,
} from '@/data/syncControl/setSyncControlFlag';
import { getMeFromCache } from '@/data/user/getMeFromCache';
import { logger } from '@/lib/instrumentation/logger';
import { tracer } from '@/lib/instrumentation/tracer';
import { registerMemberData } from '@/lib/memberData';

import { database } from './database';

const SHORTEST_PAUSE_MS = 3000;

interface Options {
  /** False also walks further into the past. */
  forwardsOnly?: boolean;
}

let statusIsReset: Promise<unknown> = Promise.resolve();

async function shouldSyncDatabase(): Promise<boolean> {
  // The app can be on screen before the mark of a killed run is gone.
  await statusIsReset;
  if (await getDatabaseIsSyncing()) {
    logger.debug('[shouldSyncDatabase] Database is already syncing');
    return false;
  }
  if ((await getMeFromCache())?.me) return true;
  logger.debug('[shouldSyncDatabase] Not logged in or feature flag disabled');
  return false;
}

/** Brings the phone and the backend to the same state. It never rejects; null says that it did not run through. */
const syncDatabase = tracer.wrap(
  'syncDatabase',
  async ({ forwardsOnly = true }: Options = {}): Promise<SyncDatabaseResult | null> => {
    const { resets } = database;
    let isRunning = false;
    try {
      if (!(await shouldSyncDatabase())) return null;
      const isPulledAnew = await forgetPullsOfFastClock();
      isRunning = true;
      await setDatabaseIsSyncing(true, resets);
      return await syncAllDatasets(forwardsOnly && !isPulledAnew);
    } catch (error) {
      if (error instanceof Error) {
        const { message, stack } = error;
        logger.error('[syncDatabase] Error syncing database', { message, stack });
      }
      return null;
    } finally {
      if (isRunning) await clearRunFlags(resets).catch(() => {}); // nothing is left to clear after a reset
    }
  },
);

async function clearRunFlags(resets: number): Promise<void> {
  await setDatabaseIsSyncing(false, resets);
  await setDisplayLoaderIndicatorWhileSyncing(false, resets);
}

type Run = Promise<SyncDatabaseResult | null>;

let last: { start: number; run: Run } | undefined;
registerMemberData('syncDatabase', () => (last = undefined));
let allEnded: Promise<unknown> = Promise.resolve();

function start(options?: Options): Run {
  const run = syncDatabase(options);
  last = { start: performance.now(), run };
  allEnded = Promise.all([allEnded, run]); // one that is refused ends before the one that is under way
  return run;
}

/** Starts at most one run in three seconds; who calls in between shares the last one. */
export const syncDatabaseWithTimeout = (options?: Options): Run =>
  last && performance.now() - last.start < SHORTEST_PAUSE_MS ? last.run : start(options);

let afterImport: Run | undefined;

/**
 * For whoever has brought data to the backend and waits for what follows from it. A run that is under way may have
 * asked before, so another one follows it, which all who wait share.
 */
export const syncDatabaseAfterImport = (): Run =>
  (afterImport ??= allEnded.then(() => {
    afterImport = undefined;
    return start();
  }));

/** A run that was killed with the app must not keep the next one from starting. */
export function resetDatabaseSyncStatus(): Promise<void> {
  const reset = async () => {
    if (await getDatabaseIsSyncing()) await setDatabaseIsSyncing(false);
    await setDisplayLoaderIndicatorWhileSyncing(false);
  };
  const done = reset();
  statusIsReset = done.catch(() => {});
  return done;
}
