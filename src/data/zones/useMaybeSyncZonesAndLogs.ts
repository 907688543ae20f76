import { useEffect, useState } from 'react';

import { maybeSyncLogs } from '@/data/logs/maybeSyncLogs';
import { syncInBackground } from '@/data/sync/syncInBackground';

import { maybeSyncZones } from './maybeSyncZones';

async function pullLogsAndZones(from: Date, to: Date): Promise<void> {
  await maybeSyncLogs(from, to);
  await maybeSyncZones(from, to);
}

/** Starts to pull the logs and zones of a range that a screen shows. The bounds are milliseconds. */
export function useMaybeSyncZonesAndLogs(from: number, to: number): void {
  useEffect(() => {
    syncInBackground('logs_zones', pullLogsAndZones(new Date(from), new Date(to)));
  }, [from, to]);
}

/** Does the same, and tells whether the pull is still under way: until then an empty day may only seem so. */
export function useIsPullingZonesAndLogs(from: number, to: number): boolean {
  const range = `${from} ${to}`;
  const [pulledRange, setPulledRange] = useState<string>();
  useEffect(() => {
    let isCurrent = true;
    const pull = pullLogsAndZones(new Date(from), new Date(to));
    syncInBackground('logs_zones', pull);
    const end = () => isCurrent && setPulledRange(range);
    pull.then(end, end);
    return () => {
      isCurrent = false;
    };
  }, [from, to, range]);
  return pulledRange !== range;
}
