import { useEffect, useMemo } from 'react';

import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { parseDate } from '@/lib/dateHelper/formatDate';

import { useHabitConfigurationsForMetric, useSetEarliestHabitHistoryDateToLoad } from './habitHistoryHooks';

/** A target over the time for which it held, in milliseconds. The end does not belong to it. */
export interface TargetLine<V = number> {
  start: number;
  end: number;
  value: V;
}

interface TrendLineOptions<V> {
  metric?: SupportedTargetMetricType | null;
  startDate?: string;
  endDate?: string;
  /** Pass the same function at each render. */
  format?: (metric: SupportedTargetMetricType, target: number) => V;
}

const midnight = (day: string) => parseDate(day).getTime();

/** The targets that a habit had between two days, to be drawn across its chart. */
export function useTrendLinesForMetric<V = number>({
  metric,
  startDate,
  endDate,
  format,
}: TrendLineOptions<V>): TargetLine<V>[] | undefined {
  const configurations = useHabitConfigurationsForMetric(metric ?? null);
  const setEarliestDateToLoad = useSetEarliestHabitHistoryDateToLoad();
  useEffect(() => {
    if (startDate) setEarliestDateToLoad(startDate);
  }, [startDate, setEarliestDateToLoad]);
  return useMemo(() => {
    if (!metric || !configurations || !startDate || !endDate) return undefined;
    // One that was changed on the first day, or twice on one, holds for no time.
    return configurations
      .map((target) => ({
        start: Math.max(midnight(target.startDate), midnight(startDate)),
        // Charts put the last day's point on its midnight, which the line has to reach.
        end: Math.min(target.endDate ? midnight(target.endDate) : Infinity, midnight(endDate) + 1),
        value: format ? format(metric, target.targetValue) : (target.targetValue as V),
      }))
      .filter(({ start, end }) => start < end);
  }, [metric, configurations, startDate, endDate, format]);
}
