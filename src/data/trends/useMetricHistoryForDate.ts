/*
 * Fetches a week of daily values for several habits in one request and sorts the answer by habit
 * type. The types are first mapped to trend metrics, which make up the request and its key. Each
 * type then finds its summary through the same mapping. A type without a trend or a summary is
 * absent from the result, so callers must expect gaps.
 */
import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import type { SupportedTargetMetricType, TrendMetric } from '@/data/gql/enums';
import { habitTargetKeys } from '@/data/habit-targets/habitTargetKeys';
import { parseDate } from '@/lib/dateHelper/formatDate';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';

import { GetMetricSummaries } from './graphql/GetMetricSummaries';
import { getMetricForType, TRENDS_API_VERSION } from './metricKeys';
import { convertValueToTargetUnit } from './metricUnits';

interface DatesAndValues {
  timestamps: number[];
  values: number[];
}

async function getDaysOfWeek(metrics: TrendMetric[], endDate: string) {
  // Six days back, as the end date is itself one of the seven: a week that ends on Sunday starts
  // on Monday.
  const startDate = shiftClientDate(endDate, -6);
  const input = { aggregationDays: 1, endDate, metrics, startDate, version: TRENDS_API_VERSION };
  return (await graphqlRequestClient.request(GetMetricSummaries, { input })).getMetricSummaries;
}

/** The seven days of each habit that end with a date, in the units of its target. */
export function useMetricHistoryForDate(metricTypes: readonly SupportedTargetMetricType[], endDate: string) {
  const metrics = useMemo(
    () => metricTypes.map(getMetricForType).filter((metric): metric is TrendMetric => metric !== null),
    [metricTypes],
  );
  const { data } = useQuery({
    queryKey: habitTargetKeys.daysOfWeekUntil(endDate, metrics),
    queryFn: () => getDaysOfWeek(metrics, endDate),
    enabled: metrics.length > 0,
  });
  return useMemo(() => {
    const byType: Partial<Record<SupportedTargetMetricType, DatesAndValues>> = {};
    // Goes by type, not by summary, because two keys can share a trend and each then needs its own
    // entry.
    for (const type of metricTypes) {
      const summary = data?.find(({ metric }) => metric === getMetricForType(type));
      if (!summary) continue;
      const { values } = summary.data;
      // Both lists have the same order, so an index means the same day in each. A day without a
      // value counts as 0. Sleep of 450 minutes becomes 27,000,000 milliseconds.
      byType[type] = {
        timestamps: values.map(({ startDate }) => parseDate(startDate).getTime()),
        values: values.map(({ value }) => convertValueToTargetUnit(type, value ?? 0)),
      };
    }
    return byType;
  }, [data, metricTypes]);
}
