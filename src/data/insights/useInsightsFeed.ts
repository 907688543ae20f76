import { useQuery } from '@apollo/client/react';
import { startOfToday } from 'date-fns/startOfToday';
import { subYears } from 'date-fns/subYears';
import { useEffect, useState } from 'react';

import type { GetInsightsByDaysQuery } from '@/data/gql/graphql';
import { formatDate } from '@/lib/dateHelper/formatDate';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { showNotice } from '@/lib/notices';

import { GetInsightsByDays } from './graphql/GetInsightsByDays';

export type FeedDay = GetInsightsByDaysQuery['getInsightsByDays'][number];

const NO_DAYS: readonly FeedDay[] = [];
const today = () => formatDate(startOfToday());
const oneYearAgo = () => formatDate(subYears(startOfToday(), 1));

/** What the backend has put into the member's feed, day by day. After a failure the last answer stays. */
export function useInsightsFeed(startDate?: string, endDate?: string, includeDismissed = true) {
  // Midnight does not ask anew.
  const [days] = useState(() => ({ startDate: oneYearAgo(), endDate: today() }));
  const { data, error, loading, previousData, refetch } = useQuery(GetInsightsByDays, {
    variables: {
      startDate: startDate ?? days.startDate,
      endDate: endDate ?? days.endDate,
      includeDismissed,
    },
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  });
  useEffect(() => {
    if (!error) return;
    sendErrorReport(error, 'useInsightsFeed');
    showNotice({ type: 'error', text1: 'Error fetching insights.' });
  }, [error]);
  return {
    feedData: (data ?? previousData)?.getInsightsByDays ?? NO_DAYS,
    loading,
    // The query keeps a failure and tells it above.
    reload: () => void refetch().catch(() => {}),
  };
}
