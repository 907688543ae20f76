import { subDays } from 'date-fns/subDays';

import { maybeSyncDayStats } from '@/data/dayStats/maybeSyncDayStats';
import { usePull } from '@/data/sync/usePull';
import { parseDate } from '@/lib/dateHelper/formatDate';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';

import { useMostRecentDayStatWeight, useMostRecentWeightData } from './useMostRecentWeightData';
import { WEIGHT_STALE_AFTER_DAYS } from './weightConstants';

const pullWeights = (from: Date, to: Date) => maybeSyncDayStats(from, to, true);

/**
 * The latest weight, null for a member without one. A phone that knows of none asks the backend before it says so, for
 * what begins with this weight is soon stored again.
 */
export function useLatestWeight() {
  const today = parseDate(useTodaysDateStr());
  const { isLoading } = useMostRecentDayStatWeight();
  const data = useMostRecentWeightData() ?? null;
  const from = subDays(today, WEIGHT_STALE_AFTER_DAYS).getTime();
  const pull = usePull('weights', pullWeights, from, today.getTime(), !isLoading && !data);
  return {
    data,
    isPending: !data && (isLoading || pull.isPending),
    isLoadingError: !data && pull.isLoadingError,
    refetch: pull.refetch,
  };
}
