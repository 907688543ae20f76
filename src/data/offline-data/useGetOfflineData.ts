/*
 * Loads counts and the newest and oldest records of logs and zones into React state, once on mount
 * and again on each call of fetchOfflineData.
 */
import { useCallback, useEffect, useState } from 'react';

import {
  countLogs,
  getMostRecentLogRecordByUpdatedAt,
  getOldestLogRecordByUpdatedAt,
} from '@/data/logs/logQueries';
import {
  countZones,
  getMostRecentZoneRecordByUpdatedAt,
  getOldestZoneRecordByUpdatedAt,
} from '@/data/zones/zoneQueries';
import { logger } from '@/lib/instrumentation/logger';

/**
 * The reads run one after another, so readAt is the time before the first of them.
 */
const readStats = async () => ({
  readAt: Date.now(),
  logsCount: await countLogs(),
  mostRecentLog: await getMostRecentLogRecordByUpdatedAt(),
  oldestLog: await getOldestLogRecordByUpdatedAt(),
  zonesCount: await countZones(),
  mostRecentZone: await getMostRecentZoneRecordByUpdatedAt(),
  oldestZone: await getOldestZoneRecordByUpdatedAt(),
});

/** What the database on this phone holds. It is read again only when asked. */
export function useGetOfflineData() {
  const [databaseStats, setStats] = useState<Awaited<ReturnType<typeof readStats>> | null>(null);
  const fetchOfflineData = useCallback(async () => {
    try {
      // One failed read rejects them all, so the state keeps its former stats, or null if none
      // were ever read.
      setStats(await readStats());
    } catch (error) {
      logger.error('[offlineDataManager] Could not get database stats', { error });
    }
  }, []);
  useEffect(() => void fetchOfflineData(), [fetchOfflineData]);
  return { databaseStats, fetchOfflineData };
}
