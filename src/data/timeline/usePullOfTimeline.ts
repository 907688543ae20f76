import type { Pull } from '@/data/sync/usePull';
import { useMaybeSyncZonesAndLogs } from '@/data/zones/useMaybeSyncZonesAndLogs';
import { getReachOfZones } from '@/data/zones/zonesOfDay';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';

/** Pulls what both timelines of a "yyyy-MM-dd" day are made of. They reach back into the day before. */
export const usePullOfTimeline = (date: string): Pull =>
  useMaybeSyncZonesAndLogs(getReachOfZones(shiftClientDate(date, -1))[0], getReachOfZones(date)[1]);
