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

interface Options {
  /** Asks the backend also where a weight is known, and waits for the answer or a failure. */
  isForEntry?: boolean;
}

/**
 * The latest weight, null for a member without one. A phone that knows of none asks the backend before it says so.
 * Where a new weight is entered it begins with this one, and is often stored as it stands: there an older weight would
 * replace one of today that this phone has not heard of.
 */
export function useLatestWeight({ isForEntry = false }: Options = {}) {
  const today = parseDate(useTodaysDateStr());
  const { isLoading } = useMostRecentDayStatWeight();
  const data = useMostRecentWeightData() ?? null;
  const from = subDays(today, DAYS_BACK).getTime();
  const pull = usePull(
    'weights',
    pullLatestWeight,
    from,
    today.getTime(),
    isForEntry || (!isLoading && !data),
  );
  const isAsking = isForEntry && pull.isFetching && !pull.isFetchedAfterMount;
  return {
    data,
    isPending: isAsking || (!data && (isLoading || pull.isPending)),
    isLoadingError: !data && pull.isLoadingError,
    refetch: pull.refetch,
  };
}
