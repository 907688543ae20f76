import { addDays } from 'date-fns/addDays';
import { endOfDay } from 'date-fns/endOfDay';
import { startOfDay } from 'date-fns/startOfDay';

import { maybeSyncDayStats } from '@/data/dayStats/maybeSyncDayStats';
import { syncInBackground } from '@/data/sync/syncInBackground';

import { maybeSyncIgnoredGlucose } from './maybeSyncIgnoredGlucose';

/** Brings a changed stretch, and the scores that follow from it, to the screens. The ends are milliseconds. */
export function syncIgnoredGlucoseAfterWrite(start: number, end = start): void {
  maybeSyncIgnoredGlucose(startOfDay(start), endOfDay(end), true);
  syncInBackground('day_stats', maybeSyncDayStats(addDays(start, -1), addDays(end, 1), true));
}
