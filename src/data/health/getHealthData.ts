import { addMilliseconds } from 'date-fns/addMilliseconds';
import { differenceInDays } from 'date-fns/differenceInDays';
import { endOfDay } from 'date-fns/endOfDay';
import { subDays } from 'date-fns/subDays';

import { logger } from '@/lib/instrumentation/logger';

/** What every reader of the health store takes. */
export interface HealthReadOptions {
  /** The day of this moment is the last one. By default it is today. */
  defaultDate?: Date;
  maxDaysToQuery?: number;
  /** Reads all days, also those whose data is stored already. */
  skipMostRecentCheck?: boolean;
}

export const DEFAULT_DAYS_TO_QUERY = 2;

type NewestRow = () => Promise<{ clientTime: number } | null>;

/** For kinds of which nothing is stored on the phone. */
export const nothingStored: NewestRow = async () => null;

interface Read<Result> extends Omit<HealthReadOptions, 'skipMostRecentCheck'> {
  dataType: string;
  getMostRecentByTimestamp: NewestRow;
  getDataInRange: (start: Date, end: Date) => Promise<Result>;
}

const messageOf = (error: unknown) =>
  typeof error === 'string' ? error : error instanceof Error ? error.message : 'Unknown error';

/** Reads what has come since the newest stored row, at most `maxDaysToQuery` days back. */
export async function getHealthData<Result>({
  dataType,
  getMostRecentByTimestamp,
  getDataInRange,
  defaultDate = new Date(),
  maxDaysToQuery = DEFAULT_DAYS_TO_QUERY,
}: Read<Result>): Promise<Result> {
  const newest = await getMostRecentByTimestamp();
  const isRecent = newest && differenceInDays(defaultDate, newest.clientTime) < maxDaysToQuery;
  const start = isRecent ? addMilliseconds(newest.clientTime, 1) : subDays(defaultDate, maxDaysToQuery);
  try {
    return await getDataInRange(start, endOfDay(defaultDate));
  } catch (error) {
    logger.error(`[getHealthData ${dataType}] Error querying records: ${messageOf(error)}`);
    throw error;
  }
}
