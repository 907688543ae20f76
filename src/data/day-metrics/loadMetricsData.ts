import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { GetDayAggregateMetrics } from '@/data/trends/graphql/GetDayAggregateMetrics';
import { tracer } from '@/lib/instrumentation/tracer';
import { attemptRequestWithRetries } from '@/lib/network/attemptRequestWithRetries';

/** What the backend has summed up for one day. */
export const loadMetricsData = tracer.wrap('DayMetricsFetcher.fetchStartupData', (date: string) =>
  attemptRequestWithRetries(() => graphqlRequestClient.request(GetDayAggregateMetrics, { date })),
);
