import { maybeSyncLogs } from '@/data/logs/maybeSyncLogs';
import { type Pull, usePull } from '@/data/sync/usePull';

import { maybeSyncZones } from './maybeSyncZones';

async function pullLogsAndZones(from: Date, to: Date): Promise<void> {
  await maybeSyncLogs(from, to);
  await maybeSyncZones(from, to);
}

/** Pulls the logs and zones of a range that a screen shows. The bounds are milliseconds. */
export const useMaybeSyncZonesAndLogs = (from: number, to: number, isWanted?: boolean): Pull =>
  usePull('logs_zones', pullLogsAndZones, from, to, isWanted);
