import { useMemo } from 'react';

import type { SupportedTargetMetricType, TrendMetric } from '@/data/gql/enums';
import { parseDate } from '@/lib/dateHelper/formatDate';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';

import { getMetricForType } from './metricKeys';
import { convertValueToTargetUnit } from './metricUnits';
import { useMetricSummaries } from './useMetricSummaries';

interface DatesAndValues {
  timestamps: number[];
  values: number[];
}

/** The seven days of each habit that end with a date, in the units of its target. */
export function useMetricHistoryForDate(metricTypes: readonly SupportedTargetMetricType[], endDate: string) {
  const metrics = useMemo(
    () => metricTypes.map(getMetricForType).filter((metric): metric is TrendMetric => metric !== null),
    [metricTypes],
  );
  const { data, refetch } = useMetricSummaries({
    metrics,
    duration: '7d',
    startDate: shiftClientDate(endDate, -6),
    endDate,
  });
  const history = useMemo(() => {
    const byType: Partial<Record<SupportedTargetMetricType, DatesAndValues>> = {};
    for (const type of metricTypes) {
      const summary = data?.getMetricSummaries.find(({ metric }) => metric === getMetricForType(type));
      if (!summary) continue;
      const { values } = summary.data;
      byType[type] = {
        timestamps: values.map(({ startDate }) => parseDate(startDate).getTime()),
        values: values.map(({ value }) => convertValueToTargetUnit(type, value ?? 0)),
      };
    }
    return byType;
  }, [data, metricTypes]);
  return { history, refetchHistory: refetch };
}
