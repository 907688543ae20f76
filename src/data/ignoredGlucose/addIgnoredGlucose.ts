import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { writeOrFind } from '@/data/backend/writeOrFind';
import { formatDate } from '@/lib/dateHelper/formatDate';

import { ExcludeTimeseriesFromGlucoseStats } from './graphql/ExcludeTimeseriesFromGlucoseStats';
import { PaginatedGlucoseExclusionsInRange } from './graphql/PaginatedGlucoseExclusionsInRange';

/** The ranges that begin on the day of the moment, as the backend has them. */
export async function readIgnoredGlucose(moment: number) {
  const day = formatDate(moment);
  const days = { fromDate: day, toDate: day };
  const answer = await graphqlRequestClient.request(PaginatedGlucoseExclusionsInRange, days);
  return answer.paginatedGlucoseExclusionsInRange.exclusions;
}

const isIgnored = async (startTime: number, endTime: number): Promise<boolean> =>
  (await readIgnoredGlucose(startTime)).some(
    (range) => range.startTime === startTime && range.endTime === endTime,
  );

/** All that were sent since the start. When the check after a failure fails as well, the range may be there all the same. */
const sent = new Set<string>();

/** Leaves the glucose between the two moments, in milliseconds, out of the member's statistics, however often it is asked. */
export async function addIgnoredGlucose(startTime: number, endTime: number): Promise<void> {
  const range = `${startTime}-${endTime}`;
  if (sent.has(range) && (await isIgnored(startTime, endTime))) return;
  sent.add(range);
  await writeOrFind(
    () => graphqlRequestClient.request(ExcludeTimeseriesFromGlucoseStats, { startTime, endTime }),
    () => isIgnored(startTime, endTime),
  );
}
