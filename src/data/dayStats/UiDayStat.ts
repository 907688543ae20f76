import type { DayStatsModel } from '@/data/dbConfig/DayStatsSchema';
import { parseDate } from '@/lib/dateHelper/formatDate';

/** The statistics of one day as screens read them. `clientDate` is the day's midnight on this phone. */
export interface UiDayStat extends Omit<DayStatsModel, 'id' | 'dbId' | 'state' | 'createdAt' | 'updatedAt'> {
  createdAt: Date;
  updatedAt: Date;
}

export const databaseDayStatToUiDayStat = ({
  id: _id,
  dbId: _dbId,
  state: _state,
  createdAt,
  updatedAt,
  ...stats
}: DayStatsModel): UiDayStat => ({
  ...stats,
  clientDate: parseDate(stats.clientDateStr).getTime(),
  createdAt: new Date(createdAt),
  updatedAt: new Date(updatedAt),
});

export const databaseDayStatsToUiDayStats = (rows: readonly DayStatsModel[]): UiDayStat[] =>
  rows.map(databaseDayStatToUiDayStat);
