import { database } from '@/data/dbConfig/database';
import { DayStatsSchema } from '@/data/dbConfig/DayStatsSchema';
import { between, not } from '@/lib/database/match';
import { getFirstOrNull } from '@/lib/getFirstOrNull';

const dayStats = database.query(DayStatsSchema);

/** Days are named by their midnight on this phone. */
export const getDayStatsForDayQuery = (clientDate: number) => dayStats.where({ clientDate }).take(1);

/** Oldest first. Both ends belong to the range. */
export const getDayStatsInRangeQuery = (from: number, to: number) =>
  dayStats.where({ clientDate: between(from, to) }).sortBy('clientDate');

export const getDayStatsInRange = (from: number, to: number) => getDayStatsInRangeQuery(from, to).fetch();

export const getEarliestDayStatsRecord = async () =>
  getFirstOrNull(await dayStats.sortBy('clientDate').take(1).fetch());

export const getMostRecentDayStatsWithWeightQuery = () =>
  dayStats
    .where({ weightAvg: not(null) })
    .sortBy('clientDate', 'desc')
    .take(1);
