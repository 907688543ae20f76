import { useEffect } from 'react';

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
