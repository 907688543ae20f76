/*
 * Asks the backend for the insights between two days and hands them out with a loading flag. The
 * hook takes the query's own answer first and what the query cache holds second, so both have to
 * go by one key. The returned record keeps its identity until the data or the flag changes, which
 * lets it stand among the inputs of an effect.
 */
import { useMemo } from 'react';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { queryClient } from '@/data/backend/queryClient';
import { useQueryWithCallbacks } from '@/data/backend/useQueryWithCallbacks';
import type { GetInsightsByClientDateRangeQuery } from '@/data/gql/graphql';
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
  const queryKey = insightsQueryKeys.clientDateRange(startClientDate, endClientDate);
  const { data: answer, isLoading } = useQueryWithCallbacks({
    queryKey,
    queryFn: () => getInsightsByClientDateRangeQuery({ startDay: startClientDate, endDay: endClientDate }),
    source: 'useInsightsByDateRangeQuery',
  });
  // A failed query hides what is known. That isn't "none".
  const known = answer ?? queryClient.getQueryData<GetInsightsByClientDateRangeQuery>(queryKey);
  // Undefined while neither the query nor the cache has an answer, so callers can tell "not known"
  // from an empty list.
  const data = known?.getInsightsByDays;
  return useMemo(() => ({ data, isLoading }), [data, isLoading]);
}
