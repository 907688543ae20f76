import { subDays } from 'date-fns/subDays';

import { getMostRecentDayStatsWithWeightQuery } from '@/data/dayStats/dayStatsQueries';
import { maybeSyncDayStats } from '@/data/dayStats/maybeSyncDayStats';
import { usePull } from '@/data/sync/usePull';
import { retrieveUserStartedAt } from '@/data/syncControl/retrieveUserStartedAt';
import { parseDate } from '@/lib/dateHelper/formatDate';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';

import { useMostRecentDayStatWeight, useMostRecentWeightData } from './useMostRecentWeightData';

const DAYS_BACK = 365;
const DAYS_IN_PULL = 31;

/** Goes back month by month until a weight is found, or the member's start is reached. */
export async function pullLatestWeight(from: Date, to: Date): Promise<void> {
  const start = Math.max(from.getTime(), await retrieveUserStartedAt());
  let last = to;
  do {
    await maybeSyncDayStats(subDays(last, DAYS_IN_PULL - 1), last, true);
    last = subDays(last, DAYS_IN_PULL);
  } while (last.getTime() >= start && !(await getMostRecentDayStatsWithWeightQuery().count()));
}

/**
 * The latest weight, null for a member without one. A phone that knows of none asks the backend before it says so, for
 * what begins with this weight is soon stored again.
 */
export function useLatestWeight() {
  const today = parseDate(useTodaysDateStr());
  const { isLoading } = useMostRecentDayStatWeight();
  const data = useMostRecentWeightData() ?? null;
  const from = subDays(today, DAYS_BACK).getTime();
  const pull = usePull('weights', pullLatestWeight, from, today.getTime(), !isLoading && !data);
  return {
    data,
    isPending: !data && (isLoading || pull.isPending),
    isLoadingError: !data && pull.isLoadingError,
    refetch: pull.refetch,
  };
}
