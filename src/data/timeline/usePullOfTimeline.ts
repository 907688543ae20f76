import { useIsPullingZonesAndLogs } from '@/data/zones/useMaybeSyncZonesAndLogs';
import { getReachOfZones } from '@/data/zones/zonesOfDay';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';

/** Pulls what both timelines of a "yyyy-MM-dd" day are made of, and tells whether more may come. They reach back into the day before. */
export const usePullOfTimeline = (date: string): boolean =>
  useIsPullingZonesAndLogs(getReachOfZones(shiftClientDate(date, -1))[0], getReachOfZones(date)[1]);
