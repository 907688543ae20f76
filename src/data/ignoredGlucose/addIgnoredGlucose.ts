import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { mayHaveWorked } from '@/data/backend/mayHaveWorked';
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

/** Leaves the glucose between the two moments, in milliseconds, out of the member's statistics. */
export async function addIgnoredGlucose(startTime: number, endTime: number): Promise<void> {
  try {
    await graphqlRequestClient.request(ExcludeTimeseriesFromGlucoseStats, { startTime, endTime });
  } catch (error) {
    // Perhaps only the answer was lost. Told of a failure, the member would add the range a second time.
    const isThere = mayHaveWorked(error) && (await isIgnored(startTime, endTime).catch(() => false));
    if (!isThere) throw error;
  }
}
