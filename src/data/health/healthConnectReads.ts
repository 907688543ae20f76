import { logger } from '@/lib/instrumentation/logger';
import { healthConnect } from '@/platform/health-store/healthConnect';
import type {
  HealthConnectRecords,
  HealthConnectTotals,
  RecordType,
  TimeRangeFilter,
  TotalsType,
} from '@/platform/health-store/HealthConnectClient';

import { type DateRange, splitDateRangeIntoDays } from './healthDateRanges';

const MOST_PAGES = 1000;

const filterFor = ([from, to]: DateRange): TimeRangeFilter => ({
  operator: 'between',
  startTime: from.toISOString(),
  endTime: to.toISOString(),
});

/** All records of a range, page by page. */
export async function readAllRecords<Type extends RecordType>(
  recordType: Type,
  range: DateRange,
  caller: string,
): Promise<HealthConnectRecords[Type][]> {
  const records: HealthConnectRecords[Type][] = [];
  let pageToken: string | undefined;
  for (let pageCount = 0; pageCount < MOST_PAGES; pageCount++) {
    const page = await healthConnect.readRecords(recordType, {
      timeRangeFilter: filterFor(range),
      pageToken,
    });
    records.push(...page.records);
    pageToken = page.pageToken;
    if (!pageToken) return records;
  }
  const context = { pageCount: MOST_PAGES, recordCount: records.length };
  logger.warn(`[${caller}] Stopped reading at the page limit`, context);
  return records;
}

export const readTotals = <Type extends TotalsType>(recordType: Type, range: DateRange) =>
  healthConnect.aggregateRecord({ recordType, timeRangeFilter: filterFor(range) });

/** The totals of each day of the range. A day lasts until midnight, also when the clock changes. */
export const readTotalsByDay = <Type extends TotalsType>(
  recordType: Type,
  range: DateRange,
): Promise<{ day: Date; totals?: HealthConnectTotals[Type] }[]> =>
  Promise.all(
    splitDateRangeIntoDays(...range).map(async ([start, end]) => ({
      day: start,
      totals: await readTotals(recordType, [start, end]),
    })),
  );

export const readMinutes = <Type extends TotalsType>(recordType: Type, range: DateRange, length: number) =>
  healthConnect.aggregateGroupByDuration({
    recordType,
    timeRangeFilter: filterFor(range),
    timeRangeSlicer: { duration: 'MINUTES', length },
  });

const saysOf = (text: string) => (error: unknown) => error instanceof Error && error.message.includes(text);

/** The answer is too large to come from Health Connect in one piece. */
export const isTooLarge = saysOf('TransactionTooLargeException');
/** Health Connect lets an app read only while the member sees it. */
export const isForegroundOnlyHealthConnectError = saysOf('must be in foreground');
