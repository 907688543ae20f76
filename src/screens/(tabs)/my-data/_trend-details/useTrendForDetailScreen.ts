import { useCallback, useEffect, useMemo, useState } from 'react';

import { canHaveTrend } from '@/components/trends/metricCatalogue';
import type { TrendMetric } from '@/data/gql/enums';
import type { TrendsDuration } from '@/data/trends/trendsDuration';
import { SECOND_MS } from '@/lib/dateHelper/units';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { calculateTrend } from './calculateTrend';
import type { TrendChartTimePeriod } from './chartPoints';

const SHOWN_MS = 5 * SECOND_MS;

/** Whether the trend shows as the member has switched it, and how she switches it. */
export type TrendChoice = readonly [isShown: boolean | undefined, choose: (isShown: boolean) => void];

/** The trend of the newest period. It shows by itself for a moment; once the member has switched it, it stays so. */
export function useTrendForDetailScreen(
  [newest]: readonly TrendChartTimePeriod[],
  metric: TrendMetric,
  duration: TrendsDuration,
  [ownChoice, choose]: TrendChoice,
) {
  const trend = useMemo(
    () => (newest && canHaveTrend(metric) ? calculateTrend(newest.data) : null),
    [metric, newest],
  );
  const [isNew, setIsNew] = useState(true);
  const isTrendDisplayed = ownChoice ?? isNew;
  const hasChosen = ownChoice !== undefined;

  useEffect(() => {
    if (trend) posthogCapture('Trends - Trend detected', { metric, duration, stats: trend.stats });
  }, [duration, metric, trend]);
  useEffect(() => {
    if (!trend || hasChosen) return;
    const timer = setTimeout(() => setIsNew(false), SHOWN_MS);
    return () => clearTimeout(timer);
  }, [hasChosen, trend]);

  const toggleTrendDisplayed = useCallback(() => choose(!isTrendDisplayed), [choose, isTrendDisplayed]);
  return { trend, isTrendDisplayed, toggleTrendDisplayed };
}
