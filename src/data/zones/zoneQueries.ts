import { database } from '@/data/dbConfig/database';
import { ZonesSchema } from '@/data/dbConfig/ZonesSchema';
import {
  queryConditionToExcludeOfflineLogsOrZones,
  queryConditionToIncludeOfflineLogsOrZones,
} from '@/data/logs/offlineRecords';
import { above, atLeast, atMost, below, between, oneOf } from '@/lib/database/match';
import { getFirstOrNull } from '@/lib/getFirstOrNull';

const zones = database.query(ZonesSchema);
const activeZones = zones.where({ state: 'active' });
const backendZones = zones.where(queryConditionToExcludeOfflineLogsOrZones);

/** Finds a zone also by the "temp-" id that it had before the backend's zone took its row. */
export const getActiveZoneByPubIdQuery = (pubId: string) =>
  activeZones.whereAny({ pubId }, { id: pubId }).take(1);

/** In any state. */
export const getZonesWithIds = (pubIds: readonly string[]) => zones.where({ pubId: oneOf(pubIds) });

/** The active zones around a moment, the latest start first. */
export const getActiveZonesForLogTimestampQuery = (timestamp: number) =>
  activeZones
    .where({ rangeStart: atMost(timestamp), rangeEnd: atLeast(timestamp) })
    .sortBy('rangeStart', 'desc');

export const getActiveZonesForLogTimestamp = (timestamp: number) =>
  getActiveZonesForLogTimestampQuery(timestamp).fetch();

/** The active zones that begin in the range, the latest start first. */
export const getActiveZonesBeginningIn = (from: number, to: number) =>
  activeZones
    .where({ rangeStart: between(from, to) })
    .sortBy('rangeStart', 'desc')
    .fetch();

/** The active zones that lie between the two moments and touch neither, the latest start first. */
export const getActiveZonesByRangeQuery = (from: number, to: number) =>
  activeZones.where({ rangeStart: above(from), rangeEnd: below(to) }).sortBy('rangeStart', 'desc');

export const getActiveZonesByRange = (from: number, to: number) =>
  getActiveZonesByRangeQuery(from, to).fetch();

/** The zones that this phone has made around new logs until the backend's zones arrive. */
export const getAllTemporaryZones = () => zones.where(queryConditionToIncludeOfflineLogsOrZones).fetch();

export const getMostRecentZoneRecordByUpdatedAt = async () =>
  getFirstOrNull(await backendZones.sortBy('updatedAt', 'desc').take(1).fetch());

export const getOldestZoneRecordByUpdatedAt = async () =>
  getFirstOrNull(await backendZones.sortBy('updatedAt').take(1).fetch());

export const countZones = () => zones.count();
