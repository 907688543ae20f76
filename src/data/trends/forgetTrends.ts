import { cacheClient } from '@/data/backend/cacheClient';
import { queryClient } from '@/data/backend/queryClient';

/** New values of past days change the trends: those on view are loaded anew, all others when they are needed. */
export function forgetTrends(): void {
  for (const name of ['MetricHistory', 'dailyMetricHistory'])
    void queryClient.invalidateQueries({ queryKey: [name] });
  for (const fieldName of ['getMetricSummaries', 'getMetricHistory'])
    cacheClient.cache.evict({ id: 'ROOT_QUERY', fieldName });
  cacheClient.cache.gc();
}
