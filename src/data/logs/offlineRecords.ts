import { like, notLike } from '@/lib/database/match';
import { risingClock } from '@/lib/risingClock';

/** Begins the public id of a log or zone that was made on this phone and has no id from the backend yet. */
export const OFFLINE_RECORD_PREFIX_FOR_PUB_ID = 'temp-';

export const isOfflineRecord = (pubId: string): boolean => pubId.startsWith(OFFLINE_RECORD_PREFIX_FOR_PUB_ID);

const nextNumber = risingClock();

/** The ids of a new log or zone: its row keeps the first public id as its own, so that this always finds it. */
export function createOfflineIds(): { id: string; pubId: string } {
  const id = OFFLINE_RECORD_PREFIX_FOR_PUB_ID + nextNumber();
  return { id, pubId: id };
}

const PATTERN = `${OFFLINE_RECORD_PREFIX_FOR_PUB_ID}%`;
export const queryConditionToIncludeOfflineLogsOrZones = { pubId: like(PATTERN) };
export const queryConditionToExcludeOfflineLogsOrZones = { pubId: notLike(PATTERN) };
