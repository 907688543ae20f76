import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { writeOrFind } from '@/data/backend/writeOrFind';
import { formatDate } from '@/lib/dateHelper/formatDate';

import { ExcludeTimeseriesFromGlucoseStats } from './graphql/ExcludeTimeseriesFromGlucoseStats';
import { PaginatedGlucoseExclusionsInRange } from './graphql/PaginatedGlucoseExclusionsInRange';

async function isIgnored(startTime: number, endTime: number): Promise<boolean> {
  const day = formatDate(startTime);
  const days = { fromDate: day, toDate: day };
  const answer = await graphqlRequestClient.request(PaginatedGlucoseExclusionsInRange, days);
  return answer.paginatedGlucoseExclusionsInRange.exclusions.some(
    (range) => range.startTime === startTime && range.endTime === endTime,
  );
}

/**
 * Leaves the glucose between the two moments, in milliseconds, out of the member's statistics. Told of a failure where only
 * the answer was lost, the member would add the range a second time.
 */
export const addIgnoredGlucose = (startTime: number, endTime: number) =>
  writeOrFind(
    () => graphqlRequestClient.request(ExcludeTimeseriesFromGlucoseStats, { startTime, endTime }),
    () => isIgnored(startTime, endTime),
  );
