/*
 * Asks for the summaries of several metrics up to today and reports a failure, which callers also
 * get back beside the data. The duration sets both the span and how many days share a point.
 */
import { useQuery } from '@apollo/client/react';
import { useEffect } from 'react';

import type { TrendMetric } from '@/data/gql/enums';
import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';

import { GetMetricSummaries } from './graphql/GetMetricSummaries';
import { TRENDS_API_VERSION } from './metricKeys';
import {
  DURATION_VALUES_TO_DAYS,
  getAggregationDaysForDuration,
  type TrendsDuration,
} from './trendsDuration';

interface Options {
  metrics: TrendMetric[];
  duration: TrendsDuration;
}

/** The average and the course of each metric over the last days. What is known shows while it is asked for again. */
export function useMetricSummaries({ metrics, duration }: Options) {
  // Read on each render, so the first render after midnight asks for the new day.
  const today = getTodaysDateFormatted();
  // Today is one of the days, so '14d' starts 1 - 14 = -13 days from today.
  const { data, error, loading, refetch } = useQuery(GetMetricSummaries, {
    fetchPolicy: 'cache-and-network',
    variables: {
      input: {
        aggregationDays: getAggregationDaysForDuration(duration),
        endDate: today,
        metrics,
        startDate: shiftClientDate(today, 1 - DURATION_VALUES_TO_DAYS[duration]),
        version: TRENDS_API_VERSION,
      },
    },
  });
  // An effect reports an error once when it appears, not on every render.
  useEffect(() => {
    if (error) sendErrorReport(error, 'useMetricSummaries');
  }, [error]);
  return { data, error, loading, refetch };
}
