import { useEffect, useState } from 'react';

import { database } from '@/data/dbConfig/database';
import { maybeSyncLogs } from '@/data/logs/maybeSyncLogs';
import { syncInBackground } from '@/data/sync/syncInBackground';

import { maybeSyncZones } from './maybeSyncZones';

async function pull(from: number, to: number): Promise<void> {
  const range = [new Date(from), new Date(to)] as const;
  await maybeSyncLogs(...range);
  await maybeSyncZones(...range);
}

const underWay = new Map<string, Promise<void>>();

/** Parts of a screen that show the same range share one pull of it; another member's begins anew. */
function pullLogsAndZones(from: number, to: number): Promise<void> {
  const key = [database.resets, from, to].join();
  const shared = underWay.get(key) ?? pull(from, to).finally(() => underWay.delete(key));
  underWay.set(key, shared);
  return shared;
}

/** Starts to pull the logs and zones of a range that a screen shows. The bounds are milliseconds. */
export function useMaybeSyncZonesAndLogs(from: number, to: number): void {
  useEffect(() => {
    syncInBackground('logs_zones', pullLogsAndZones(from, to));
  }, [from, to]);
}

/** Does the same, and tells whether the pull is still under way: until then an empty day may only seem so. */
export function useIsPullingZonesAndLogs(from: number, to: number): boolean {
  const range = `${from} ${to}`;
  const [pulledRange, setPulledRange] = useState<string>();
  useEffect(() => {
    let isCurrent = true;
    const pulled = pullLogsAndZones(from, to);
    syncInBackground('logs_zones', pulled);
    const end = () => isCurrent && setPulledRange(range);
    pulled.then(end, end);
    return () => {
      isCurrent = false;
    };
  }, [from, to, range]);
  return pulledRange !== range;
}
