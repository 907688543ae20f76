/*
 * Turns the answer of the summaries query into what the sections of My Data need. The summaries
 * become rows, and the macros are read from those rows. Which metrics count as habits is worked
 * out apart from them, from today's targets or else from the attainments.
 */
import { useMemo } from 'react';

import type { TrendMetric } from '@/data/gql/enums';
import type { GetMetricSummariesQuery } from '@/data/gql/graphql';
import type { HabitTarget } from '@/data/habit-targets/habitMetrics';
import { getMetricForType } from '@/data/trends/metricKeys';
import type { Macros } from '@/lib/macros/Macros';

type MetricSummary = GetMetricSummariesQuery['getMetricSummaries'][number];

/** One metric of a list with its average and its course over the period. */
export interface MetricTrendsItem {
  type: 'metricTrends';
  metric: TrendMetric;
  unit: string;
  /**
   * Null when the summary has no average, which is not the same as an average of 0.
   */
  value: number | null;
  data: MetricSummary['data'];
}

export const prepareMetricData = (summaries: readonly MetricSummary[] = []): MetricTrendsItem[] =>
  summaries.map(({ avgValue, data, metric, unit }) => ({
    type: 'metricTrends',
    metric,
    unit,
    value: avgValue ?? null,
    data,
  }));

interface MetricsInput {
  metricSummaries?: readonly MetricSummary[];
  targetsForToday?: readonly HabitTarget[];
  attainments: readonly { metric: string }[];
}

/**
 * Types without a metric are left out. Two types with the same metric give it twice.
 */
const toTrends = (types: readonly string[]) => types.flatMap((type) => getMetricForType(type) ?? []);

/** The summaries as rows, those that belong to the member's habits, and the averages of the nutrients; null until they are known. */
export function useMetricsData({ attainments, metricSummaries, targetsForToday }: MetricsInput) {
  const allMetricData = useMemo(() => prepareMetricData(metricSummaries), [metricSummaries]);
  const habitMetricNames = useMemo(() => {
    const targets = toTrends(targetsForToday?.map(({ metricType }) => metricType) ?? []);
    // The attainments count only when the targets give no metric at all: when they are not there,
    // when the list is empty, or when none of their types has a metric.
    return targets.length ? targets : toTrends(attainments.map(({ metric }) => metric));
  }, [attainments, targetsForToday]);
  // The rows cannot tell this, as they are empty both before the answer and after an answer
  // without summaries.
  const isKnown = metricSummaries !== undefined;
  const macros = useMemo((): Macros | null => {
    if (!isKnown) return null;
    // A metric that was not answered, or has no average, counts as 0. If only protein came with
    // 80, the result is 80 for protein and 0 for the other six.
    const valueOf = (wanted: TrendMetric) =>
      allMetricData.find(({ metric }) => metric === wanted)?.value ?? 0;
    return {
      calories: valueOf('TOTAL_CALORIES'),
      protein: valueOf('TOTAL_PROTEIN'),
      fat: valueOf('TOTAL_FAT'),
      carbs: valueOf('TOTAL_CARBS'),
      fiber: valueOf('TOTAL_FIBER'),
      sugar: valueOf('TOTAL_SUGAR'),
      saturatedFat: valueOf('TOTAL_SATURATED_FAT'),
    };
  }, [allMetricData, isKnown]);
  return { allMetricData, habitMetricNames, macros };
}
