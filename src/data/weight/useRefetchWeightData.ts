import { addDays } from 'date-fns/addDays';
import { subDays } from 'date-fns/subDays';

import { cacheClient } from '@/data/backend/cacheClient';
import { queryClient } from '@/data/backend/queryClient';
import { maybeSyncDayStats } from '@/data/dayStats/maybeSyncDayStats';
import { syncInBackground } from '@/data/sync/syncInBackground';

const KEYS = [['weight'], ['MetricHistory'], ['GetRecentWeight'], ['goals', 'measurements']];
const CACHED_FIELDS = ['getMetricSummaries', 'getMetricHistory'];

/** Loads anew whatever shows a weight; goes out after every weight that the member enters. */
export function refetchWeightData(): void {
  for (const queryKey of KEYS) void queryClient.invalidateQueries({ queryKey });
  for (const fieldName of CACHED_FIELDS) cacheClient.cache.evict({ id: 'ROOT_QUERY', fieldName });
  cacheClient.cache.gc();
  const now = new Date();
  syncInBackground('day_stats', maybeSyncDayStats(subDays(now, 1), addDays(now, 1), true));
}

export const useRefetchWeightData = () => refetchWeightData;
