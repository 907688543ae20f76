import { useMemo } from 'react';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { useQueryWithCallbacks } from '@/data/backend/useQueryWithCallbacks';
import { GetInsightsByClientDateRange } from '@/data/insights/graphql/GetInsightsByClientDateRange';
import { insightsQueryKeys } from '@/data/insights/insightsQueryKeys';

export const getInsightsByClientDateRangeQuery = ({
  startDay,
  endDay,
}: {
  startDay: string;
  endDay: string;
}) => graphqlRequestClient.request(GetInsightsByClientDateRange, { startDate: startDay, endDate: endDay });

/** The insights of each "yyyy-MM-dd" day of the range, with those that the member has dismissed. */
export function useInsightsByClientDateRange({
  startClientDate,
  endClientDate,
}: {
  startClientDate: string;
  endClientDate: string;
}) {
  const { data: answer, isLoading } = useQueryWithCallbacks({
    queryKey: insightsQueryKeys.clientDateRange(startClientDate, endClientDate),
    queryFn: () => getInsightsByClientDateRangeQuery({ startDay: startClientDate, endDay: endClientDate }),
    source: 'useInsightsByDateRangeQuery',
  });
  const data = answer?.getInsightsByDays;
  return useMemo(() => ({ data, isLoading }), [data, isLoading]);
}
