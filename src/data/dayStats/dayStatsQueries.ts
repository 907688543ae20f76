import { database } from '@/data/dbConfig/database';
import { DayStatsSchema } from '@/data/dbConfig/DayStatsSchema';
import { between, not } from '@/lib/database/match';
import { getClientDate } from '@/lib/dateHelper/formatDate';

const dayStats = database.query(DayStatsSchema);

// Callers name a day by a moment in it on this phone. The stored `clientDate` was its midnight where the member
// was when it was stored, so after a flight only the id still tells the day.

export const getDayStatsForDayQuery = (moment: number) =>
  dayStats.where({ id: getClientDate(moment) }).take(1);

/** Oldest first. Both ends belong to the range. */
export const getDayStatsInRangeQuery = (from: number, to: number) =>
  dayStats.where({ id: between(getClientDate(from), getClientDate(to)) }).sortBy('id');

export const getDayStatsInRange = (from: number, to: number) => getDayStatsInRangeQuery(from, to).fetch();

export const getMostRecentDayStatsWithWeightQuery = () =>
  dayStats
    .where({ weightAvg: not(null) })
    .sortBy('clientDate', 'desc')
    .take(1);
