/*
 * Works out which metrics fit the member, asks for their summaries over the chosen period and
 * keeps them fresh. Glucose status and cycle import decide the list, and the answer passes through
 * `useNewestAnswer`, so the returned `duration` is that of the data on show and can lag behind
 * `chosen`.
 */
import { isToday } from 'date-fns/isToday';
import { useMemo } from 'react';

import { useReproductiveHealthImportIsEnabled } from '@/data/health/useReproductiveHealthImportIsEnabled';
import { useMemberGlucoseStatus } from '@/data/sensors/useMemberGlucoseStatus';
import { useSensorStatus } from '@/data/sensors/useSensorStatus';
import type { TrendsDuration } from '@/data/trends/trendsDuration';
import { useMetricSummaries } from '@/data/trends/useMetricSummaries';

import { getMetricsToRequest } from './metricLists';
import { useNewestAnswer } from './useNewestAnswer';
import { useRefreshOnReturn } from './useRefreshOnReturn';

/** All metrics of the member over the period. */
export function useMyDataSummaries(chosen: TrendsDuration) {
  const importsCycle = useReproductiveHealthImportIsEnabled();
  const hadGlucose = useMemberGlucoseStatus({ hadGlucose: true });
  const newestReading = useSensorStatus()?.mostRecentValue;
  // Reduced to a boolean, so that a new reading on the same day does not build a new list of
  // metrics.
  const hasReadingToday = !!newestReading && isToday(newestReading);
  const metrics = useMemo(
    () => getMetricsToRequest({ importsCycle, hadGlucose, hasReadingToday }),
    [hadGlucose, hasReadingToday, importsCycle],
  );
  const summaries = useMetricSummaries({ metrics, duration: chosen });
  // Refreshes on return by itself, and is also handed out for the caller to start one.
  const refresh = useRefreshOnReturn(summaries.refetch);
  return { ...useNewestAnswer(summaries, chosen), hadGlucose, hasReadingToday, refresh };
}
