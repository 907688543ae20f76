/*
 * Marks the cached weight queries as out of date, has the trends forgotten and starts a pull of
 * the day statistics around now, without letting the caller wait for any of it.
 */
import { addDays } from 'date-fns/addDays';
import { subDays } from 'date-fns/subDays';

import { queryClient } from '@/data/backend/queryClient';
import { maybeSyncDayStats } from '@/data/dayStats/maybeSyncDayStats';
import { goalKeys } from '@/data/goals/goalKeys';
import { syncInBackground } from '@/data/sync/syncInBackground';
import { forgetTrends } from '@/data/trends/forgetTrends';

const KEYS = [['weight'], ['GetRecentWeight'], goalKeys.measurements];

/** Loads anew whatever shows a weight; goes out after every weight that the member enters. */
export function refetchWeightData(): void {
  // Keys match by their beginning, so `['weight']` also reaches longer keys that start with it.
  for (const queryKey of KEYS) void queryClient.invalidateQueries({ queryKey });
  forgetTrends();
  const now = new Date();
  syncInBackground('day_stats', maybeSyncDayStats(subDays(now, 1), addDays(now, 1), true));
}

export const useRefetchWeightData = () => refetchWeightData;
