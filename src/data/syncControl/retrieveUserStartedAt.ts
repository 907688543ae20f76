/*
 * Finds the time at which syncing backwards may stop. A stored start wins; otherwise the one of
 * the cached member is parsed and stored.
 */
import { database } from '@/data/dbConfig/database';
import { getMeFromCache } from '@/data/user/getMeFromCache';
import { logger } from '@/lib/instrumentation/logger';

import { getSyncControlFlagAsNumber } from './getSyncControlFlag';
import { setSyncControlFlag } from './setSyncControlFlag';
import { SyncControlFlags } from './SyncControlFlags';

const DEFAULT_START = Date.UTC(2020, 0, 1);

/** When the member joined, in milliseconds: there is nothing to pull from before. */
export async function retrieveUserStartedAt(): Promise<number> {
  // Read before the first await, so that the write below carries the count from when this call
  // began, even if a reset comes in between.
  const { resets } = database;
  const stored = await getSyncControlFlagAsNumber(SyncControlFlags.USER_STARTED_AT);
  if (stored) return stored;
  const startedAt = (await getMeFromCache())?.me?.startedAt;
  if (!startedAt) {
    logger.warn(
      '[sync] [retrieveUserStartedAt] User does not have startedAt property, returning default value',
    );
    // The default is not stored, so a later call asks the cache again and can still find the real
    // start.
    return DEFAULT_START;
  }
  const start = new Date(startedAt).getTime();
  await setSyncControlFlag(SyncControlFlags.USER_STARTED_AT, start, resets);
  return start;
}

/**
 * Zero is answered with false before any start is looked up.
 */
export const datasetShouldStopSyncingBackwards = async (fetchedFrom: number): Promise<boolean> =>
  fetchedFrom !== 0 && fetchedFrom <= (await retrieveUserStartedAt());
