import { subDays } from 'date-fns/subDays';

import { getMostRecentDayStatsWithWeightQuery } from '@/data/dayStats/dayStatsQueries';
import { maybeSyncDayStats } from '@/data/dayStats/maybeSyncDayStats';
import { getClientDate } from '@/lib/dateHelper/formatDate';
import { getFirstOrNull } from '@/lib/getFirstOrNull';

import { isOldWeight } from './isOldWeight';
import { WEIGHT_STALE_AFTER_DAYS } from './weightConstants';

/**
 * Whether the member has a weight that is not out of date. A phone that knows of none asks the backend, as it may only
 * not have heard of it yet.
 */
export async function hasRecentWeight(): Promise<boolean> {
  const now = new Date();
  const isKnown = async () => {
    const day = getFirstOrNull(await getMostRecentDayStatsWithWeightQuery().fetch());
    return !!day && !isOldWeight(day.clientDateStr, getClientDate(now));
  };
  if (await isKnown()) return true;
  await maybeSyncDayStats(subDays(now, WEIGHT_STALE_AFTER_DAYS), now, true);
  return isKnown();
}
