import { logger } from '@/lib/instrumentation/logger';

import { getSyncControlFlagAsNumber } from './getSyncControlFlag';
import { resetAllSyncControlFlags } from './resetAllSyncControlFlags';
import { SyncControlFlags } from './SyncControlFlags';

/**
 * A day ahead, the phone's clock had pulled until tomorrow, and taken today for over. Put right, it would let
 * nothing in until tomorrow, so all is pulled anew. Gives whether that was so.
 */
export async function forgetPullsOfFastClock(): Promise<boolean> {
  const pulledTo = await getSyncControlFlagAsNumber(SyncControlFlags.LOGS_FETCHED_TO);
  if (pulledTo <= Date.now()) return false;
  logger.info('[forgetPullsOfFastClock] The clock was set back, everything is pulled anew');
  await resetAllSyncControlFlags();
  return true;
}
