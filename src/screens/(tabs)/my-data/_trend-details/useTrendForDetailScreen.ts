import { useCallback, useEffect, useMemo, useState } from 'react';

import { canHaveTrend } from '@/components/trends/metricCatalogue';
import type { TrendMetric } from '@/data/gql/enums';
import type { TrendsDuration } from '@/data/trends/trendsDuration';
import { SECOND_MS } from '@/lib/dateHelper/units';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { calculateTrend } from './calculateTrend';
import type { TrendChartTimePeriod } from './chartPoints';

const SHOWN_MS = 5 * SECOND_MS;

/** The trend of the newest period. It shows by itself for a moment; once the member has switched it, it stays so. */
export function useTrendForDetailScreen(
  [newest]: readonly TrendChartTimePeriod[],
  metric: TrendMetric,
  duration: TrendsDuration,
) {
  const trend = useMemo(
    () => (newest && canHaveTrend(metric) ? calculateTrend(newest.data) : null),
    [metric, newest],
  );
  const [isTrendDisplayed, setIsTrendDisplayed] = useState(true);
  const [hasToggled, setHasToggled] = useState(false);

  useEffect(() => {
    if (trend) posthogCapture('Trends - Trend detected', { metric, duration, stats: trend.stats });
  }, [duration, metric, trend]);
  useEffect(() => {
    if (!trend || !isTrendDisplayed || hasToggled) return;
    const timer = setTimeout(() => setIsTrendDisplayed(false), SHOWN_MS);
    return () => clearTimeout(timer);
  }, [hasToggled, isTrendDisplayed, trend]);

  const toggleTrendDisplayed = useCallback(() => {
    setHasToggled(true);
    setIsTrendDisplayed((isDisplayed) => !isDisplayed);
  }, []);
  return { trend, isTrendDisplayed, toggleTrendDisplayed };
}
