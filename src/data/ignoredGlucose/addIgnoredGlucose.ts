import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';

import { ExcludeTimeseriesFromGlucoseStats } from './graphql/ExcludeTimeseriesFromGlucoseStats';

/** Leaves the glucose between the two moments, in milliseconds, out of the member's statistics. */
export const addIgnoredGlucose = (startTime: number, endTime: number) =>
  graphqlRequestClient.request(ExcludeTimeseriesFromGlucoseStats, { startTime, endTime });
