/*
 * Decides whether a requested range has to be fetched by comparing it with the two edges that the
 * dataset's walks have stored, then either hands it to `syncPerBatch` or answers with the empty
 * result. The flags are read here and never written, so a range pulled this way does not move the
 * edges of the walks.
 */
import { isSameDay } from 'date-fns/isSameDay';

import { LookupDirection } from '@/data/gql/enums';
import { getSyncControlFlagAsNumber } from '@/data/syncControl/getSyncControlFlag';
import { logger } from '@/lib/instrumentation/logger';

import { EMPTY_RESULT, type SyncResult } from './SyncResult';
import type { WindowedDataset } from './WindowedDataset';

/** Pulls what a screen shows, unless the walks have brought it. The first and the last day of the walks are always pulled. */
export async function maybeSyncRange(
  name: string,
  dataset: WindowedDataset,
  from: Date,
  to: Date,
): Promise<SyncResult> {
  const fetchedFrom = await getSyncControlFlagAsNumber(dataset.syncControlFlagFrom);
  const fetchedTo = await getSyncControlFlagAsNumber(dataset.syncControlFlagTo);
  const range = `from ${from.toString()} to ${to.toString()}`;
  // A flag reads as 0 when it is missing, and `resetControlFlagsIfTableIsEmpty` stores 0 as the
  // lower edge, so both cases end here.
  if (!fetchedFrom || !fetchedTo) {
    logger.debug(`[${name}] Syncing for the first time - ${range}`);
  } else if (isSameDay(from, fetchedFrom) || isSameDay(to, fetchedTo)) {
    logger.debug(
      `[${name}] Syncing because the limit days are the same as in the requested range - ${range}`,
    );
  } else if (from.getTime() >= fetchedFrom && from.getTime() <= fetchedTo) {
    logger.debug(`[${name}] Range already synced - ${range}`);
    return EMPTY_RESULT;
  }
  return dataset.syncPerBatch(LookupDirection.Backwards, from, to);
}
