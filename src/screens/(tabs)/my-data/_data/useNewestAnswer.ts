import { useRef } from 'react';

import type { GetMetricSummariesQuery } from '@/data/gql/graphql';
import type { TrendsDuration } from '@/data/trends/trendsDuration';

interface Summaries {
  data?: GetMetricSummariesQuery;
  error?: Error;
}

/** While another period loads, the one before stays on show, and `duration` tells which it is. */
export function useNewestAnswer({ data, error }: Summaries, chosen: TrendsDuration) {
  const shown = useRef({ data, duration: chosen });
  if (data ?? error) shown.current = { data, duration: chosen };
  return {
    metricSummaries: shown.current.data?.getMetricSummaries,
    duration: shown.current.duration,
    hasFailed: !!error && !data,
  };
}
