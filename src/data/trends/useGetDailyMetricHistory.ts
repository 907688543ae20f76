import { useInfiniteQuery } from '@tanstack/react-query';
import { useMemo } from 'react';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import type { TrendMetric } from '@/data/gql/enums';

import { GetDailyMetricHistory } from './graphql/GetDailyMetricHistory';
import { TRENDS_API_VERSION } from './metricKeys';

const ROWS_PER_PAGE = 20;

/** Every day with a value, the newest first, page by page. */
export function useGetDailyMetricHistory(metric: TrendMetric) {
  const query = useInfiniteQuery({
    queryKey: ['dailyMetricHistory', metric, 'withUnit'], // kept answers of older versions have another form
    queryFn: async ({ pageParam: offset }) => {
      const input = { metric, limit: ROWS_PER_PAGE, offset, version: TRENDS_API_VERSION };
      const answer = await graphqlRequestClient.request(GetDailyMetricHistory, { input });
      return { rows: answer.getDailyMetricHistory?.data ?? [], unit: answer.getDailyMetricHistory?.unit };
    },
    initialPageParam: 0,
    getNextPageParam: (last, pages) =>
      last.rows.length < ROWS_PER_PAGE ? undefined : pages.flatMap(({ rows }) => rows).length,
    // Older pages would shift against newer ones once the member has new values.
    gcTime: 0,
  });
  const rows = useMemo(() => query.data?.pages.flatMap((page) => page.rows) ?? [], [query.data]);
  return { ...query, rows, unit: query.data?.pages[0]?.unit };
}
