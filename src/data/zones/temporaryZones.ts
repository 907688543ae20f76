import { database } from '@/data/dbConfig/database';
import type { LogsModel } from '@/data/dbConfig/LogsSchema';
import { ZonesSchema } from '@/data/dbConfig/ZonesSchema';
import { findEntriesByTypesAndRange } from '@/data/logs/logQueries';
import { ZONE_HEALTH_LOG_TYPES } from '@/data/logs/logTypes';
import { createOfflineIds } from '@/data/logs/offlineRecords';
import { EMPTY_RESULT, type SyncResult } from '@/data/sync/SyncResult';
import type { Writer } from '@/lib/database/Database';
import { insert, remove } from '@/lib/database/operations';
import { HOUR_MS, MINUTE_MS } from '@/lib/dateHelper/units';
import { getLastOrNull } from '@/lib/getFirstOrNull';

import {
  getActiveZonesBeginningIn,
  getActiveZonesForLogTimestamp,
  getAllTemporaryZones,
} from './zoneQueries';

const LENGTH_MS = 2 * HOUR_MS;

/** Gives a log that no zone covers one of its own, without a score, until the backend's zone arrives. */
export async function findZoneForLogOrCreateATemporaryOne(writer: Writer, timestamp: number): Promise<void> {
  if ((await getActiveZonesForLogTimestamp(timestamp)).length) return;
  const end = timestamp + LENGTH_MS;
  // A log in two zones would be listed twice.
  const next = getLastOrNull(await getActiveZonesBeginningIn(timestamp, end));
  const zone = {
    state: 'active',
    rangeStart: timestamp,
    rangeEnd: next ? endBefore(next, timestamp) : end,
  };
  await writer.batch([insert(ZonesSchema, { ...createOfflineIds(), ...zone })]);
}

/** About a minute before the next zone, but never before the log itself: it would stand in no zone. */
const endBefore = (next: { rangeStart: number }, timestamp: number) =>
  Math.max(timestamp, Math.round(next.rangeStart / MINUTE_MS - 1) * MINUTE_MS);

/** Removes the temporary zones in whose range no log gives a reason to stay. */
async function removeTemporaryZones(
  writer: Writer,
  isReasonToStay: (log: LogsModel) => boolean,
): Promise<void> {
  const unused = [];
  for (const zone of await getAllTemporaryZones()) {
    const { rangeStart, rangeEnd } = zone;
    const logs = await findEntriesByTypesAndRange(ZONE_HEALTH_LOG_TYPES, rangeStart, rangeEnd);
    if (!logs.some(isReasonToStay)) unused.push(remove(ZonesSchema, zone));
  }
  await writer.batch(unused);
}

export const deleteUnusedTemporaryZones = (writer: Writer) => removeTemporaryZones(writer, () => true);

/** For the time when the backend's zones are in. It has none yet for a log that could not be sent. */
export async function deleteTemporaryZones(): Promise<SyncResult> {
  await database.write((writer) => removeTemporaryZones(writer, (log) => log.isPendingForSync === true));
  return EMPTY_RESULT;
}
