/*
 * Holds the query keys for insights and the functions that invalidate them. React Query matches
 * keys by prefix, so allClientDateRanges covers each clientDateRange key, while all covers none of
 * them because its second part differs.
 */
import { queryClient } from '@/data/backend/queryClient';

interface DateRange {
  startClientDate: string;
  endClientDate: string;
}

export const insightsQueryKeys = {
  all: ['insights', 'all'],
  allClientDateRanges: ['insights', 'clientDateRange'],
  clientDateRange: (startClientDate: string, endClientDate: string) => [
    'insights',
    'clientDateRange',
    startClientDate,
    endClientDate,
  ],
};

export const refetchInsights = (): Promise<void> =>
  queryClient.invalidateQueries({ queryKey: insightsQueryKeys.all });

/**
 * An overlapping range with another start or end is left alone.
 */
export const refetchInsightsByClientDateRange = ({ startClientDate, endClientDate }: DateRange) =>
  queryClient.invalidateQueries({
    queryKey: insightsQueryKeys.clientDateRange(startClientDate, endClientDate),
  });
