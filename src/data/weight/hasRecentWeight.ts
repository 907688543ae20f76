import { subDays } from 'date-fns/subDays';

import { getMostRecentDayStatsWithWeightQuery } from '@/data/dayStats/dayStatsQueries';
import { maybeSyncDayStats } from '@/data/dayStats/maybeSyncDayStats';
import { getClientDate } from '@/lib/dateHelper/formatDate';
import { getFirstOrNull } from '@/lib/getFirstOrNull';

import { WEIGHT_STALE_AFTER_DAYS } from './weightConstants';

/**
 * Whether the member has a weight that is not out of date. A phone that knows of none asks the backend, as it may only
 * not have heard of it yet.
 */
export async function hasRecentWeight(): Promise<boolean> {
  const now = new Date();
  const first = subDays(now, WEIGHT_STALE_AFTER_DAYS);
  const isKnown = async () => {
    const day = getFirstOrNull(await getMostRecentDayStatsWithWeightQuery().fetch());
    return !!day && day.clientDateStr >= getClientDate(first);
  };
  if (await isKnown()) return true;
  await maybeSyncDayStats(first, now, true);
  return isKnown();
}
